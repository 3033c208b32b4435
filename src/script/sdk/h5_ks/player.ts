declare global {
  /** The Kuaishou host calls this to say who plays, on its own and when it likes. */
  var onGetUserInfo: ((user_id: string, name: string, avatar: string) => void) | undefined;
}

/** Whoever plays. The host tells no id of a guest; one may follow. */
export const player = new Promise<{ user_id: string }>((known) => {
  globalThis.onGetUserInfo = (user_id) => {
    if (user_id) known({ user_id });
  };
});
