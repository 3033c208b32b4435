import { storage } from '../../engine/storage.ts';
import { setKeyCount } from '../common/keys.ts';

const PLACE = 'velto_kfw_flyingKey';

/** A key that is on its way to the key bar counts when it lands, but is owed from the start. */
export const flyingKey = {
  takeOff(): void {
    flyingKey.land();
    storage.set(PLACE, '1');
  },

  /** Pays it once: when it lands, when its scene ends, or at the next start of the game. */
  land(): void {
    if (storage.get(PLACE) !== '1') return;
    storage.remove(PLACE);
    setKeyCount(1);
  },
};
