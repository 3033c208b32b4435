import { later, random } from '../../engine/clock.ts';
import type { Point } from '../../engine/geometry.ts';
import { DESIGN, screen } from '../../engine/screen.ts';
import { LogUtils } from './LogUtils.ts';

const EDGE = 50;
const OUTSIDE = 200;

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

  mlog: (base: number, x: number): number => Math.log(x) / Math.log(base),

  /** By how much the screen is larger than the design. */
  getFixDesignDt: () => ({ width: screen.width - DESIGN.width, height: screen.height - DESIGN.height }),
  /** From the middle of the screen. */
  getRandPosInScreen: (): Point => ({
    x: (random() - 0.5) * (screen.width - 2 * EDGE),
    y: (random() - 0.5) * (screen.height - 2 * EDGE),
  }),
  getRandPosOutOfScreed(): Point {
    const beyond = (size: number) => (random() < 0.5 ? -1 : 1) * (size / 2 + EDGE + OUTSIDE * random());
    return { x: beyond(screen.width), y: beyond(screen.height) };
  },
};
