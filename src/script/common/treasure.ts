import { storage } from '../../engine/storage.ts';
import type { DisplayLevel } from './levels.ts';
import { treasureMap } from './maps.ts';
import { getConditionByTag } from './state.ts';

/** True if solving the level for the first time gives a treasure chest. */
export const hasTreasure = (level: DisplayLevel): boolean => treasureMap.includes(level) && getConditionByTag('winbox');

const BOX = 'velto_kfw_treasure';

/** A treasure chest that the player has won but not used yet. It is saved, in case the game is closed. */
export const wonBox = {
  get waits(): boolean {
    return storage.get(BOX) !== null;
  },
  keep: () => storage.set(BOX, '1'),
  end: () => storage.remove(BOX),
};
