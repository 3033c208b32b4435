import type { Point } from '../geometry.ts';

const pageRotation = (): number => globalThis.screen.orientation?.angle ?? 0;

/** Page rotation in degrees when the orientation was locked; null while unlocked. */
let lockedRotation: number | null = null;
let appliedRotation = 0;

const rotationSinceLock = (): number => (lockedRotation === null ? 0 : (pageRotation() - lockedRotation + 360) % 360);

/** Size of the web page. At some browser zooms, `innerWidth` and `innerHeight` are up to 1 px too small. */
function pageSize(): { width: number; height: number } {
  const { width, height } = document.documentElement.getBoundingClientRect();
  // On phones, only `innerHeight` follows the address bar.
  const exact = (size: number, whole: number) => (Math.abs(size - whole) < 1 ? size : whole);
  return { width: exact(width, innerWidth), height: exact(height, innerHeight) };
}

/** Area of the game on the web page. While its orientation is locked, it doesn't rotate with the phone. */
export const viewport = {
  get width(): number {
    return rotationSinceLock() % 180 ? pageSize().height : pageSize().width;
  },
  get height(): number {
    return rotationSinceLock() % 180 ? pageSize().width : pageSize().height;
  },
  /** Converts an event's position on the web page to the position on the game's screen. */
  fromClient({ clientX: x, clientY: y }: { clientX: number; clientY: number }): Point {
    return {
      0: { x, y },
      90: { x: innerHeight - y, y: x },
      180: { x: innerWidth - x, y: innerHeight - y },
      270: { x: y, y: innerWidth - x },
    }[rotationSinceLock()] as Point;
  },
  /** Locks or unlocks the screen's orientation. Returns true if `applyRotation` has to be called. */
  setLocked(on: boolean): boolean {
    if (!on) lockedRotation = null;
    else lockedRotation ??= pageRotation();
    return appliedRotation !== rotationSinceLock();
  },
  /** Rotates the page's body back, so that the game keeps its locked orientation. */
  applyRotation(): void {
    appliedRotation = rotationSinceLock();
    const { style } = document.body;
    const { width, height } = pageSize();
    const [x, y] = [appliedRotation >= 180 ? width : 0, appliedRotation % 270 ? height : 0];
    style.transformOrigin = '0 0';
    style.transform = appliedRotation ? `translate(${x}px, ${y}px) rotate(${-appliedRotation}deg)` : '';
    style.width = appliedRotation ? `${viewport.width}px` : '';
    style.height = appliedRotation ? `${viewport.height}px` : '';
  },
};
