import { storage } from '../../engine/storage.ts';
import type { DisplayLevel } from './levels.ts';
import { treasureMap } from './maps.ts';
import { getConditionByTag } from './state.ts';

/** True if solving the level for the first time gives a treasure chest. */
export const hasTreasure = (level: DisplayLevel): boolean => treasureMap.includes(level) && getConditionByTag('winbox');

const TREASURE_KEY = 'velto_kfw_treasure';

/** Remembers that the player has won a treasure chest but not used it yet. */
export const wonTreasure = {
  get isWaiting(): boolean {
    return storage.get(TREASURE_KEY) !== null;
  },
  save: () => storage.set(TREASURE_KEY, '1'),
  clear: () => storage.remove(TREASURE_KEY),
};
