import { storage } from '../../engine/storage.ts';
import type { DisplayLevel } from './levels.ts';
import { treasureMap } from './maps.ts';
import { getConditionByTag } from './state.ts';

/** Whether a box waits behind that level for those who clear it for the first time. */
export const hasTreasure = (level: DisplayLevel): boolean => treasureMap.includes(level) && getConditionByTag('winbox');

const BOX = 'velto_kfw_treasure';

/** A box that was won is there until its player is done with it, even if the page closes before. */
export const wonBox = {
  get waits(): boolean {
    return storage.get(BOX) !== null;
  },
  keep: () => storage.set(BOX, '1'),
  end: () => storage.remove(BOX),
};
