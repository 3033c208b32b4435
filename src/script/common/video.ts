import { state } from './state.ts';

interface Shares {
  videoOrShare(type: string, done: (message?: string) => void): void;
  share(done: (message?: string) => void): void;
}

const sov = (): Shares | undefined => (globalThis as { fw?: { cls?: { sov?: Shares } } }).fw?.cls?.sov;

/** A rewarded video: 1 when it was watched to its end, else 0. It may also never answer. */
export function QQPlayLookVideo(type = 'VAD_NORMAL', done?: (watched: 0 | 1) => void): void {
  sov()?.videoOrShare(type, (message) => {
    done?.(message ? 0 : 1);
    if (message) state.sceneMgr?.showTipsUI(message);
  });
}

/** A share: 1 when it was made, else 0. */
export function toQQPlayShare(done?: (shared: 0 | 1) => void): void {
  sov()?.share((message) => done?.(message ? 0 : 1));
}
