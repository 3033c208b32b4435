import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { DisplayLevel, LevelId } from './levels.ts';
import { levelMap1 } from './play-order.ts';

/** The level at a position, counted from 0: one below the display level. */
export const setLevelMap = (position: number): LevelId => levelMap1[position];

/** Whether the player may open a level. */
export const getLevelState = (level: DisplayLevel): boolean =>
  level === fw.cls.lvIndex.nextRlsLv || !!fw.lsd.clearLv.value[level];

/** Records the level being played as cleared; again changes nothing. */
export function saveLevelInfo(): void {
  const { lvIndex } = fw.cls;
  const { clearLv } = fw.lsd;
  if (clearLv.value[lvIndex.currentLevel]) return;
  lvIndex.checkIfNeedReported();
  lvIndex.androidKsHandel();
  clearLv.value[lvIndex.currentLevel] = 1;
  clearLv.update();
  lvIndex.updateNextRlsLv();
}

/** The highest level that is cleared, or 0. */
export function getMaxPassedLevelInNormalMode(): DisplayLevel {
  const { value: cleared } = fw.lsd.clearLv;
  return Math.max(
    0,
    ...Object.keys(cleared)
      .map(Number)
      .filter((level) => cleared[level]),
  );
}

/** The level after the highest that is cleared, as far as there are any. */
export const getCurrentLv = (): DisplayLevel => Math.min(getMaxPassedLevelInNormalMode() + 1, fw.cls.lvIndex.maxLv);
