declare global {
  /** By which the Kuaishou host says who plays, on its own and when it likes. */
  var onGetUserInfo: ((user_id: string, name: string, avatar: string) => void) | undefined;
}

/** Of a guest the host tells no id; one may follow. */
export const player = new Promise<{ user_id: string }>((known) => {
  globalThis.onGetUserInfo = (user_id) => {
    if (user_id) known({ user_id });
  };
});
