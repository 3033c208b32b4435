import { atStepEnd } from '../../../engine/clock.ts';
import { app } from '../../../engine/events.ts';
import { LocalStore } from '../../utils/LocalStore.ts';

type Callback = () => void;

/**
 * What a channel offers: ads, shares, recording. This one serves wherever there is no channel: nothing is
 * advertised, so that what would cost a video is free. One of `done` and `failed` is called.
 */
export class BaseSDK {
  private readonly onShow = new Map<string, Callback>();
  private readonly onHide = new Map<string, Callback>();

  constructor() {
    const tell = (callbacks: Map<string, Callback>) => () => {
      for (const callback of callbacks.values()) callback();
    };
    app.on('hide', tell(this.onHide));
    app.on('show', tell(this.onShow));
  }

  /** A second callback of the same name takes the place of the first. */
  registerOnShowEvent(name: string, callback: Callback): void {
    this.onShow.set(name, callback);
  }
  registerOnHideEvent(name: string, callback: Callback): void {
    this.onHide.set(name, callback);
  }

  showShareMenu(): void {}
  hideShareMenu(): void {}
  /** Says what is shared from the channel's menu. */
  onShareAppMessage(): void {}
  shareAppMessage(_done: Callback, failed: Callback): void {
    atStepEnd(failed);
  }
  /** Starts the recording, or stops it and gives its path. */
  record(_start: boolean, done: (path: string | null) => void): void {
    atStepEnd(() => done(null));
  }
  shareRecord(_path: string, _done: Callback, failed: Callback): void {
    atStepEnd(failed);
  }
  /** A video is on its way: no other one is asked for. */
  get isShowReward(): boolean {
    return false;
  }
  showRewardVideo(done: Callback, _failed: Callback): void {
    atStepEnd(done);
  }
  loadRewardVideoAd(): void {}
  showBannerAd(): void {}
  hideBannerAd(_all = false): void {}
  showFullAd(): void {}
  /** No channel has an ad for the start yet. */
  showOpenAd(): void {}
  /** The channel's box of other games: loads it, or shows it. */
  showBoxAd(_load: boolean, _done: Callback, failed: Callback): void {
    atStepEnd(failed);
  }

  /** A statistic for a native host. */
  gameLog(_name: string, _value = 1): void {}

  /** By it a guest is known again. */
  saveLocalGuestKey(key: string): void {
    LocalStore.setItem('guestKey', key);
  }
}
