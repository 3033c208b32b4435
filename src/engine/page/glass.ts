import type { Point } from '../geometry.ts';

/** The page's own turn, in degrees, from how the phone is held as a rule. */
const turnOfPage = (): number => globalThis.screen.orientation?.angle ?? 0;

/** How the page lay when somebody began to turn the phone on purpose. */
let kept: number | null = null;
let shown = 0;

/** Degrees by which the page has turned since, always by quarters. */
const turned = (): number => (kept === null ? 0 : (turnOfPage() - kept + 360) % 360);

/**
 * What the player looks at, in px from its upper left corner. It can stay as it is in a page that turns with the phone.
 */
export const glass = {
  get width(): number {
    return turned() % 180 ? innerHeight : innerWidth;
  },
  get height(): number {
    return turned() % 180 ? innerWidth : innerHeight;
  },
  /** Where an event of the page lies on the glass. */
  place({ clientX: x, clientY: y }: { clientX: number; clientY: number }): Point {
    return {
      0: { x, y },
      90: { x: innerHeight - y, y: x },
      180: { x: innerWidth - x, y: innerHeight - y },
      270: { x: y, y: innerWidth - x },
    }[turned()] as Point;
  },
  /** Whether it stays as it lies; tells if that has changed anything. */
  keep(on: boolean): boolean {
    if (!on) kept = null;
    else kept ??= turnOfPage();
    return shown !== turned();
  },
  /** Lays the page's body where the glass is. */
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
