import type { Point } from '../geometry.ts';

/** Rotation of the web page in degrees. */
const turnOfPage = (): number => globalThis.screen.orientation?.angle ?? 0;

/** Rotation of the web page when the game's screen was locked; null if it isn't locked. */
let kept: number | null = null;
let shown = 0;

/** Degrees by which the web page has rotated since the screen was locked: a multiple of 90. */
const turned = (): number => (kept === null ? 0 : (turnOfPage() - kept + 360) % 360);

/** The game's screen, in px from its upper left corner. While locked, it doesn't rotate with the web page. */
export const glass = {
  get width(): number {
    return turned() % 180 ? innerHeight : innerWidth;
  },
  get height(): number {
    return turned() % 180 ? innerWidth : innerHeight;
  },
  /** Converts an event's position on the web page to the position on the game's screen. */
  place({ clientX: x, clientY: y }: { clientX: number; clientY: number }): Point {
    return {
      0: { x, y },
      90: { x: innerHeight - y, y: x },
      180: { x: innerWidth - x, y: innerHeight - y },
      270: { x: y, y: innerWidth - x },
    }[turned()] as Point;
  },
  /** Locks or unlocks the screen. Returns true if `settle` has to be called. */
  keep(on: boolean): boolean {
    if (!on) kept = null;
    else kept ??= turnOfPage();
    return shown !== turned();
  },
  /** Rotates the page's body to match the locked screen. */
  settle(): void {
    shown = turned();
    const { style } = document.body;
    const [x, y] = [shown >= 180 ? innerWidth : 0, shown % 270 ? innerHeight : 0];
    style.transformOrigin = '0 0';
    style.transform = shown ? `translate(${x}px, ${y}px) rotate(${-shown}deg)` : '';
    style.width = shown ? `${glass.width}px` : '';
    style.height = shown ? `${glass.height}px` : '';
  },
};
