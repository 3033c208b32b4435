declare global {
  /** By which the Kuaishou host says who plays, on its own and when it likes. */
  var onGetUserInfo: ((user_id: string, name: string, avatar: string) => void) | undefined;
}

export const player = new Promise<{ user_id: string }>((known) => {
  globalThis.onGetUserInfo = (user_id) => known({ user_id });
});
