import { answer, clock } from '../../../engine/clock.ts';
import { app } from '../../../engine/events.ts';

type Callback = () => void;

const SHARED_AFTER = 2;
const seconds = (): number => clock.now() / 1000;

/**
 * What a channel offers: ads, shares, recording. This one serves wherever there is no channel: nothing is
 * advertised, so that what would cost a video is free. One of `done` and `failed` is called, or neither.
 */
export class BaseSDK {
  private readonly onShow = new Map<string, Callback>();
  private readonly onHide = new Map<string, Callback>();
  private hiddenAt = 0;
  /** The share that waits for the player to come back. */
  protected share: { done: Callback; failed: Callback } | null = null;

  constructor() {
    app.on('hide', this.hide, this);
    app.on('show', this.show, this);
  }

  /** A second callback of the same name takes the place of the first. */
  registerOnShowEvent(name: string, callback: Callback): void {
    this.onShow.set(name, callback);
  }
  registerOnHideEvent(name: string, callback: Callback): void {
    this.onHide.set(name, callback);
  }

  private hide(): void {
    this.hiddenAt = seconds();
    for (const callback of this.onHide.values()) callback();
  }
  /** Whoever stays away long enough has shared. */
  private show(): void {
    for (const callback of this.onShow.values()) callback();
    const { share } = this;
    this.share = null;
    if (seconds() - this.hiddenAt >= SHARED_AFTER) share?.done();
    else share?.failed();
  }

  onShareAppMessage(): void {}
  shareAppMessage(_done: Callback, failed: Callback): void {
    answer(failed);
  }
  /** Starts the recording, or stops it and gives its path. */
  record(_start: boolean, done: (path: string | null) => void): void {
    answer(() => done(null));
  }
  shareRecord(_path: string, _done: Callback, failed: Callback): void {
    answer(failed);
  }
  showRewardVideo(done: Callback, _failed: Callback): void {
    answer(done);
  }
  loadRewardVideoAd(): void {}
  showBannerAd(): void {}
  hideBannerAd(): void {}
  showFullAd(): void {}
  /** The channel's box of other games: loads it, or shows it. */
  showBoxAd(_load: boolean, _done: Callback, failed: Callback): void {
    answer(failed);
  }
}
