/** The native app around the game: its operations by name. */
interface NativeHost {
  call(operation: string, ...texts: string[]): void;
}

/** What the mini-game channels tell and do; any of it may be missing. */
interface ChannelRuntime {
  vibrateLong?(): void;
  getSystemInfoSync?(): { version: string; SDKVersion: string; screenWidth: number; screenHeight: number };
}

declare global {
  var host: NativeHost | undefined;
}

/** Does nothing where no native app is around the game. */
export function callHost(operation: string, ...texts: string[]): void {
  globalThis.host?.call(operation, ...texts);
}

/** `wx` stands last, since other channels may bring it as well. */
export function channelRuntime(): ChannelRuntime | undefined {
  const { qq, tt, swan, wx } = globalThis as Partial<Record<'qq' | 'tt' | 'swan' | 'wx', ChannelRuntime>>;
  return qq ?? tt ?? swan ?? wx;
}
