import { later } from '../../engine/clock.ts';
import { LogUtils } from './LogUtils.ts';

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
};
