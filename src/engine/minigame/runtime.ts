declare global {
  /** The runtime's object, such as `wx`. The build replaces this name. */
  const RUNTIME: Partial<WechatMinigame.Wx>;
}

/** The functions of the runtime that runs the game. Older apps lack some of them. */
export const runtime = RUNTIME;
