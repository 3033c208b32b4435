import { atFrameEnd } from '../../../engine/clock.ts';
import { app } from '../../../engine/events.ts';
import { LocalStore } from '../../utils/LocalStore.ts';

type Callback = () => void;

/**
 * Platform features: ads, sharing, recording. This base class is used without a channel: it shows no ads, and what
 * costs a video ad elsewhere is free. Either `done` or `failed` is called.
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

  /** Sets a callback for when the app comes to the foreground. It replaces an earlier one of the same name. */
  registerOnShowEvent(name: string, callback: Callback): void {
    this.onShow.set(name, callback);
  }
  registerOnHideEvent(name: string, callback: Callback): void {
    this.onHide.set(name, callback);
  }

  showShareMenu(): void {}
  hideShareMenu(): void {}
  /** Sets what the channel's menu shares. */
  onShareAppMessage(): void {}
  shareAppMessage(_done: Callback, failed: Callback): void {
    atFrameEnd(failed);
  }
  /** Starts a screen recording, or stops it and passes its path to `done`. */
  record(_start: boolean, done: (path: string | null) => void): void {
    atFrameEnd(() => done(null));
  }
  shareRecord(_path: string, _done: Callback, failed: Callback): void {
    atFrameEnd(failed);
  }
  /** True while a video ad is pending; no other may be requested then. */
  get isShowReward(): boolean {
    return false;
  }
  showRewardVideo(done: Callback, _failed: Callback): void {
    atFrameEnd(done);
  }
  loadRewardVideoAd(): void {}
  showBannerAd(): void {}
  hideBannerAd(_all = false): void {}
  showFullAd(): void {}
  /** Does nothing: no channel has a start-up ad yet. */
  showOpenAd(): void {}
  /** Loads or shows the channel's game box (an ad that links to other games). */
  showBoxAd(_load: boolean, _done: Callback, failed: Callback): void {
    atFrameEnd(failed);
  }

  /** Sends an analytics event to the native app. */
  gameLog(_name: string, _value = 1): void {}

  saveLocalGuestKey(key: string): void {
    LocalStore.setItem('guestKey', key);
  }
}
