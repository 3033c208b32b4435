import { atFrameEnd } from '../../../engine/clock.ts';
import { app } from '../../../engine/events.ts';
import { LocalStore } from '../../utils/LocalStore.ts';

type Callback = () => void;

/** SDK for platforms without ads, sharing and screen recording. Rewards are free there. */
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

  /** Calls `callback` whenever the app comes to the foreground. Replaces an earlier callback with the same name. */
  registerOnShowEvent(name: string, callback: Callback): void {
    this.onShow.set(name, callback);
  }
  registerOnHideEvent(name: string, callback: Callback): void {
    this.onHide.set(name, callback);
  }

  showShareMenu(): void {}
  hideShareMenu(): void {}
  /** Subclasses override this to set the title and image of the share menu. */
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
  /** True while a video ad is pending. Don't request another one then. */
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
  /** Does nothing: no platform has a start-up ad yet. */
  showOpenAd(): void {}
  /** Loads or shows the game box, an ad that links to other games. */
  showBoxAd(_load: boolean, _done: Callback, failed: Callback): void {
    atFrameEnd(failed);
  }

  /** Subclasses override this to send an analytics event to the native app. */
  gameLog(_name: string, _value = 1): void {}

  saveLocalGuestKey(key: string): void {
    LocalStore.setItem('guestKey', key);
  }
}
