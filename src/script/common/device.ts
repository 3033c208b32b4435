/** The app around the game on native builds: its operations, by name. */
export interface NativeHost {
  call(operation: string, ...texts: string[]): void;
}

declare global {
  var host: NativeHost | undefined;
}

export function subEvent(name: string): void {
  console.log(`subEvent打点统计_______________________${name}`);
}

/** A long one. */
export function addVibrate(): void {
  globalThis.navigator?.vibrate?.(400);
}
