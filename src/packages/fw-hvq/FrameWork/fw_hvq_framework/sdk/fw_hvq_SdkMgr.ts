import { clock } from '../../../../../engine/clock.ts';
import type { Node } from '../../../../../engine/node.ts';
import { Util } from '../util/fw_hvq_Util.ts';
import {
  type AdCallbacks,
  type Banner,
  type BannerResult,
  type BannerStyle,
  ChannelType,
  type IADCtrler,
  type IChannelCtrler,
  type ILoginCtrler,
  type IPlatformToolsCtrler,
  type IShareCtrler,
  type LoginRecord,
  type ShareOptions,
  type ShareResult,
  VideoADFailCode,
  type VideoResult,
} from './controllers.ts';
import type {
  AcceleType,
  BannerADType,
  FeedADType,
  GuideType,
  InsertADType,
  SplashADType,
  VideoADType,
} from './kinds.ts';

export interface SdkMgrConfig {
  loginCtrler?: ILoginCtrler;
  shareCtrler?: IShareCtrler;
  adCtrler?: IADCtrler;
  channelCtrler?: IChannelCtrler;
  platformToolsCtrler?: IPlatformToolsCtrler;
}

/** Distinguishes nodes from styles without importing the class `Node`. */
const isNode = (at: Node | BannerStyle): at is Node => 'getWorldPosition' in at;

const BANNER_PERIOD = 50_000;

const log = (name: string, ...what: unknown[]) => console.log(`[SdkMgr][${name}]`, ...what);

/** Calls the platform's features, such as ads. Missing features do nothing or report a failure. */
export class SdkMgr {
  readonly VideoADFailCode = VideoADFailCode;
  readonly ChannelType = ChannelType;
  readonly loginCtrler?: ILoginCtrler;
  readonly shareCtrler?: IShareCtrler;
  adCtrler?: IADCtrler;
  readonly channelCtrler?: IChannelCtrler;
  readonly platfromCtrler?: IPlatformToolsCtrler;
  /** Time in ms at which the current banner was first requested. */
  bannerTime: number | null = null;

  constructor(config: SdkMgrConfig) {
    this.loginCtrler = config.loginCtrler;
    this.shareCtrler = config.shareCtrler;
    this.adCtrler = config.adCtrler;
    this.channelCtrler = config.channelCtrler;
    this.platfromCtrler = config.platformToolsCtrler;
  }

  login(done: (record?: LoginRecord | null) => void, extra?: unknown): void {
    log('login');
    if (this.loginCtrler) this.loginCtrler.login(done, extra);
    else done();
  }

  share(options: ShareOptions | undefined, done: ShareResult, extra?: unknown): void {
    log('share', options);
    if (options?.queryObj && !options.query) options.query = Util.objToPath(options.queryObj);
    if (this.shareCtrler) this.shareCtrler.share(options, done, extra);
    else done('这里还不能分享');
  }

  showVideoAD(done: VideoResult, type: VideoADType, steps?: AdCallbacks): void {
    log('showVideoAD', type);
    if (this.adCtrler) this.adCtrler.showVideoAD(done, type, steps);
    else done('暂无广告，敬请期待！', VideoADFailCode.NOT_SUPPORT);
  }

  showInsertAd(type: InsertADType, steps?: AdCallbacks): void {
    this.adCtrler?.showInsertAd?.(type, steps);
  }

  showSplashAd(type: SplashADType): void {
    log('showSplashAd');
    this.adCtrler?.showSplashAd?.(type);
  }

  createBannerAd(...what: [unknown?, unknown?, unknown?]): Banner | undefined {
    log('creatBannerAd', what[2]);
    return this.adCtrler?.createBannerAd?.(...what);
  }

  showAddToMyGameGuide(type: GuideType): void {
    log('showAddToMyGameGuide', type);
    if (this.adCtrler?.showAddToMyGameGuide) this.adCtrler.showAddToMyGameGuide(type);
    else console.warn('[showAddToMyGameGuide][NoSupport]');
  }

  showBannerAd(type: BannerADType, at?: Node | BannerStyle | BannerResult | null, done?: BannerResult): void {
    this.refreshBanner();
    const { adCtrler } = this;
    if (typeof at === 'function') adCtrler?.showBannerAd_withStyle(type, undefined, at);
    else if (at && isNode(at)) adCtrler?.showBannerAd_withNode(type, at, done);
    else adCtrler?.showBannerAd_withStyle(type, at ?? undefined, done);
  }

  private refreshBanner(): void {
    const now = clock.now();
    const since = now - (this.bannerTime ?? now);
    log('showBannerAd', since / 1000, now, this.bannerTime);
    this.bannerTime ??= now;
    if (since <= BANNER_PERIOD) return;
    this.destoryBannerAd();
    this.bannerTime = now;
    console.log('banner刷新');
  }

  hideBannerAd(): void {
    log('hideBannerAd');
    this.adCtrler?.hideBannerAd?.();
  }

  destoryBannerAd(): void {
    log('destoryBannerAd');
    this.adCtrler?.destoryBannerAd?.();
  }

  showMoreGameBtn(node: Node): void {
    log('showMoreGameBtn');
    this.adCtrler?.showMoreGameBtn?.(node);
  }

  hideMoreGameBtn(): void {
    this.adCtrler?.hideMoreGameBtn?.();
  }

  showFeedAd(type: FeedADType, node?: Node): void {
    log('showFeedAd');
    this.adCtrler?.showFeedAd?.(type, node);
  }

  hideFeedAd(): void {
    this.adCtrler?.hideFeedAd?.();
  }

  loadGameBox(done: () => void): void {
    this.adCtrler?.loadGameBox?.(done);
  }

  showGameBox(): void {
    log('showGameBox');
    this.adCtrler?.showGameBox?.();
  }

  setBannerId(id: string): void {
    this.adCtrler?.setBannerId?.(id);
  }
  setVideoId(id: string): void {
    this.adCtrler?.setVideoId?.(id);
  }
  setInsertId(id: string): void {
    this.adCtrler?.setInsertId?.(id);
  }
  setFeedId(id: string): void {
    this.adCtrler?.setFeedId?.(id);
  }

  get channelData(): unknown {
    return this.channelCtrler?.data;
  }

  showKefu(): void {
    this.platfromCtrler?.showKefu?.();
  }

  showImage(image: string): void {
    this.platfromCtrler?.showImage?.(image);
  }

  jumpApp(appId: string, ...more: unknown[]): void {
    log('jumpApp');
    this.platfromCtrler?.jumpApp?.(appId, ...more);
  }

  addAccelerometerEvent(gesture: AcceleType, tell: (on: boolean) => void): void {
    this.platfromCtrler?.addAccelerometerEvent?.(gesture, tell);
  }

  stopAccelerometerEvent(): void {
    this.platfromCtrler?.stopAccelerometerEvent?.();
  }

  setClipboardData(text: string): void {
    log('setClipboardData');
    this.platfromCtrler?.setClipboardData?.(text);
  }
}
