import { AppConfig } from '../config/AppConfig.ts';
import { LogUtils } from '../utils/LogUtils.ts';
import { BaseSDK } from './sdk/BaseSDK.ts';
import { BaseServer } from './server/BaseServer.ts';

/** The mini-game runtimes, by their global objects. Some bring the object of another one too, so the order counts. */
const RUNTIMES = ['tt', 'qq', 'wx'];

/** The one way to the channel that the game runs on. */
export class Platform {
  private static made: Platform | null = null;
  static get instance(): Platform {
    Platform.made ??= new Platform();
    return Platform.made;
  }
  /** For tests, between two games. */
  static clear(): void {
    Platform.made = null;
  }

  sdk: BaseSDK;
  readonly server = new BaseServer();
  /** Every video counts as watched. */
  adTest = false;
  private _canShowAd = true;

  constructor() {
    LogUtils.info(`sdk init! platformID: ${AppConfig.platformId}`);
    AppConfig.platformId = RUNTIMES.find((name) => name in globalThis) ?? AppConfig.platformId;
    this.sdk = new BaseSDK();
  }

  get getIsByteDance(): boolean {
    return AppConfig.platformId === 'tt';
  }

  /** While ads are stopped there is no answer at all. */
  showRewardVideo(done: () => void, failed: () => void): void {
    if (this.adTest) done();
    else if (this._canShowAd) this.sdk.showRewardVideo(done, failed);
  }
  showBannerAd(): void {
    if (this._canShowAd) this.sdk.showBannerAd();
  }
  hideBannerAd(): void {
    if (this._canShowAd) this.sdk.hideBannerAd();
  }
  showFullAd(): void {
    if (this._canShowAd) this.sdk.showFullAd();
  }
  /** Stops all ads, or allows them again. */
  stopAllAd(): void {
    this.sdk.hideBannerAd();
    this._canShowAd = !this._canShowAd;
  }
}
