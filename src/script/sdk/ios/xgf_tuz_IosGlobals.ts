import { bus } from '../../../engine/events.ts';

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

type Words = Record<string, () => void>;

/** Follows an ad until the host says that it is over. Panels and levels listen for some of its words as well. */
export function hearAd(ends: Words, before: Words = {}): void {
  globalThis.iOSSendMsg = (text) => {
    if (Object.hasOwn(ends, text)) {
      globalThis.iOSSendMsg = tellGame;
      ends[text]();
    } else if (Object.hasOwn(before, text)) before[text]();
    return tellGame(text);
  };
}
