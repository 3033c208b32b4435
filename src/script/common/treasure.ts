import type { DisplayLevel } from './levels.ts';
import { treasureMap } from './maps.ts';
import { getConditionByTag, state } from './state.ts';

/** Whether a box waits behind that level for those who clear it for the first time. */
export function hasTreasure(level: DisplayLevel): boolean {
  const place = treasureMap.indexOf(level) + 1;
  return place > 0 && place % (Number(state.lauchConfig.spaceWinbox) || 1) === 0 && getConditionByTag('winbox');
}
