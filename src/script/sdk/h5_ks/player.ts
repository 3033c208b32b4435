declare global {
  /** Called by the Kuaishou app with the player's data, at any time. */
  var onGetUserInfo: ((user_id: string, name: string, avatar: string) => void) | undefined;
}

/** Resolves to the player's id once the player has logged in. */
export const player = new Promise<{ user_id: string }>((known) => {
  globalThis.onGetUserInfo = (user_id) => {
    if (user_id) known({ user_id });
  };
});
