import { later, random } from '../../engine/clock.ts';
import type { Point } from '../../engine/geometry.ts';
import { DESIGN, screen } from '../../engine/screen.ts';
import { LogUtils } from './LogUtils.ts';

/** A random place is at least so far from the edge of the screen. */
const EDGE = 50;
const FARTHEST = 200;

export const GameUtils = {
  /** With zeros in front, up to three digits. */
  getZeroNum: (value: number): string => String(value).padStart(3, '0'),

  /** Calls it for one number after the other, in slices of so many milliseconds, and lets the game run between them. */
  frameLoad(count: number, work: (k: number) => void, budget = 1, start = 0): void {
    const begun = performance.now();
    for (let k = start; k < count; k++) {
      try {
        work(k);
      } catch (error) {
        LogUtils.error(error);
      }
      if (performance.now() - begun <= budget) continue;
      later(1, () => GameUtils.frameLoad(count, work, budget, k + 1));
      return;
    }
  },

  /** By how much the screen is larger than the design. */
  getFixDesignDt: () => ({ width: screen.width - DESIGN.width, height: screen.height - DESIGN.height }),
  /** A place from the middle of the screen. */
  getRandPosInScreen(): Point {
    const within = (size: number) => {
      const at = EDGE - size / 2 + size * random();
      return at > 2 * EDGE ? at - 2 * EDGE : at;
    };
    return { x: within(screen.width), y: within(screen.height) };
  },
  getRandPosOutOfScreed(): Point {
    const beyond = (size: number) => (random() < 0.5 ? -1 : 1) * (size / 2 + EDGE + FARTHEST * random());
    return { x: beyond(screen.width), y: beyond(screen.height) };
  },

  mlog: (base: number, x: number): number => Math.log(x) / Math.log(base),
};
