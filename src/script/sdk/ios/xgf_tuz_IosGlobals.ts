import { bus } from '../../../engine/events.ts';
import { morvel_sound_manager } from '../../ctrler/xgf/morvel_sound_manager.ts';

declare global {
  /** Through it a native host speaks to the game: whoever wrote it last is spoken to. */
  var iOSSendMsg: ((text: string) => string) | undefined;
}

/** Nothing else becomes an event, since the bus also carries those that end a level. */
const EVENTS = ['unityAds1', 'unityAds0', 'share1', 'share0', 'playAds', 'playAdsEnd'];

function tellGame(text: string): string {
  console.log('[iOSSendMsg]', text);
  if (EVENTS.includes(text)) bus.emit(text);
  return 'abcd';
}

globalThis.iOSSendMsg = tellGame;

let musicWaits = false;

export function pauseMusic(): void {
  musicWaits = true;
  morvel_sound_manager.pause_music();
}

/** Only after a pause, since the music begins anew. */
export function resumeMusic(): void {
  if (musicWaits) morvel_sound_manager.resume_music();
  musicWaits = false;
}

type Words = Record<string, () => void>;

/** Follows an ad until the host says that it is over, once. Panels and levels listen for some of its words as well. */
export function hearAd(ends: Words, before: Words = {}): void {
  let over = false;
  globalThis.iOSSendMsg = (text) => {
    const words = [before, ends].find((some) => Object.hasOwn(some, text));
    if (words && !over) {
      over = words === ends;
      if (over) resumeMusic();
      words[text]();
    }
    return tellGame(text);
  };
}
