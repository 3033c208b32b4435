import { LvTipKind } from '../manager/milestones.ts';
import {
  growthLineLv,
  growthLineRoomLv,
  growthLineRoomTitle,
  growthLineStudentInfo,
  growthLineTitle,
  upgradeSuccessWord,
} from './growth-tables.ts';
import type { DisplayLevel } from './levels.ts';
import { getMaxPassedLevelInNormalMode } from './progress.ts';
import { state } from './state.ts';
import { hasTreasure } from './treasure.ts';
import {
  difficultyLvSuccessWord,
  getTipsWord,
  lvDifficultyWord,
  nextLvDifficultyWord,
  pick,
  promise,
  replayWord,
  treasureWord,
  upgradeRoomTipsWord,
  upgradeTipsWord,
} from './words.ts';

const getIsReplay = (): boolean => state.currentLevel === getMaxPassedLevelInNormalMode();

/** Returns a line for the success panel: the next milestone for new players, otherwise a random proverb. */
export function getLvForeshow(): string {
  if (state.isAuditing === 1 || !getIsReplay()) return pick(replayWord);
  for (const [level, kind] of state.LvTipAllMap) {
    const left = level - state.currentLevel;
    const line = left < 0 ? null : left === 0 ? reached(level, kind) : ahead(level, kind, left);
    if (line) return line;
  }
  return '';
}

function reached(level: DisplayLevel, kind: LvTipKind): string | null {
  if (kind === LvTipKind.HARD) return pick(difficultyLvSuccessWord);
  return kind === LvTipKind.TITLE ? upgradeSuccessWord[growthLineLv.indexOf(level)] : null;
}

function ahead(level: DisplayLevel, kind: LvTipKind, left: number): string | null {
  switch (kind) {
    case LvTipKind.HARD:
      return left === 1 ? pick(nextLvDifficultyWord) : warn(level, left);
    case LvTipKind.TREASURE:
      return hasTreasure(level) ? promise(treasureWord, left) : null;
    case LvTipKind.TITLE:
      return promise(upgradeTipsWord, left, growthLineTitle[growthLineLv.indexOf(level)]);
    case LvTipKind.SCHOOL:
      return promise(upgradeRoomTipsWord, left, growthLineRoomTitle[growthLineRoomLv.indexOf(level)]);
    case LvTipKind.STUDENT:
      return promise(getTipsWord, left, growthLineStudentInfo.find(({ lv }) => lv === level)?.name);
  }
}

/** Announces a hard level by its number, or by how many levels come before it. */
function warn(level: DisplayLevel, left: number): string {
  const line = pick(lvDifficultyWord);
  return line.replace('X', String(line.startsWith('第') ? level : left - 1));
}
