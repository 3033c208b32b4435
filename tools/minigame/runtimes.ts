/** A chat app's runtime for mini-games. */
export interface Runtime {
  /** Name of the global object with the runtime's functions. */
  global: string;
  /** The game's name for the platform, as in `src/script/startup/channels.ts`. */
  channel: string;
  /** Ad units that the platform offers. */
  ads: string[];
  /** Endings of the files that the platform publishes. It drops all others without an error. */
  endings: string[];
  /**
   * Entries of `game.json` that only this platform knows. They let iPhones compile the code, which is several times as
   * fast. That requires strict mode and less than 800 MB of memory. The game's textures take up to 96 MB.
   */
  options?: object;
}

const QQ_FILES = 'png jpg jpeg gif svg js json mp3 wav m4a ogg ttf fnt bin txt csv xml zip gz dat atlas'.split(' ');

export const RUNTIMES: Record<string, Runtime> = {
  wechat: {
    global: 'wx',
    channel: 'WECHAT_GAME',
    ads: ['VIDEO', 'BANNER', 'INSERT'],
    endings: [...QQ_FILES, 'aac', 'br', 'wasm'],
    options: { iOSHighPerformance: true },
  },
  qq: { global: 'qq', channel: 'QQ_MINI', ads: ['VIDEO', 'BANNER', 'INSERT', 'GAMEBOX'], endings: QQ_FILES },
  toutiao: {
    global: 'tt',
    channel: 'TOUTIAO',
    ads: ['VIDEO', 'BANNER'],
    // Not documented. These endings are allowed on all other platforms.
    endings: QQ_FILES,
    options: { enableIOSHighPerformanceMode: true },
  },
};
