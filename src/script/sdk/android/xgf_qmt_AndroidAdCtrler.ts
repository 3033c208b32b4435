import { later } from '../../../engine/clock.ts';
import type { Node } from '../../../engine/node.ts';
import { scenes } from '../../../engine/scenes.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import {
  type Banner,
  type BannerResult,
  type BannerStyle,
  type IADCtrler,
  VideoADFailCode,
  type VideoResult,
} from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { callHost } from '../../common/hosts.ts';
import type { BannerADType, FeedADType, InsertADType, SplashADType, VideoADType } from '../../config/GameConst.ts';
import type { AdUnits } from '../../startup/channels.ts';
import { common } from '../../velto_kfw_Common.ts';
import { EmptyBannerAd } from '../EmptyBannerAd.ts';
import { hearAd, pauseMusic } from '../ios/xgf_tuz_IosGlobals.ts';
import { UnitAdCtrler } from '../UnitAdCtrler.ts';

declare global {
  var bannerShow: (() => void) | undefined;
  var bannerShow_err: (() => void) | undefined;
}

const log = (name: string, ...what: unknown[]) => console.log(`[AndroidAdCtrler][${name}]`, ...what);

/** Stores whose builds carry no ads. */
const hasNoAds = () => fw.isANDROID_OPPO || fw.isANDROID_VIVO;
const hasNoBanners = () => hasNoAds() || fw.isANDROID_KS;

/** Ads of the Android host. */
export class AndroidAdCtrler extends UnitAdCtrler implements IADCtrler {
  rewardVideoType?: VideoADType;
  private onbannerShow?: BannerResult;

  constructor(units: AdUnits) {
    super(units);
    globalThis.bannerShow = () => this.onbannerShow?.();
    globalThis.bannerShow_err = () => this.onbannerShow?.('广告条展示失败');
  }

  showVideoAD(done: VideoResult, type: VideoADType): void {
    if (hasNoAds()) {
      common.sceneMgr?.showTipsUI('暂无广告，请尽情期待！');
      return;
    }
    this.rewardVideoType = type;
    const scene = scenes.current?.name;
    const reward = () => {
      if (scenes.current?.name === scene) done();
      else log('showVideoAD', '激励视频开始播放的场景与结束播放的场景不一致，不做奖励');
    };
    const ends = {
      adCompleted: () => later(100, reward),
      adSkipped: () => done('未完整观看广告', VideoADFailCode.NOT_COMPLITE),
      adsVideoFail: () => done('内容正在加载中，请稍后再试！', VideoADFailCode.AD_ERROR),
    };
    hearAd(ends, { rewardVideoSuccess: pauseMusic });
    callHost('showVideo', this.unitOf(type, 'default_vid'));
  }

  /** Takes the place of a video that has not ended. */
  showInsertAd(type: InsertADType): void {
    if (hasNoAds()) return;
    hearAd({ adCompleted() {}, adSkipped() {}, adsVideoFail() {} });
    callHost('showInsert', this.unitOf(type));
  }

  showBannerAd_withNode(type: BannerADType, _node?: Node, done?: BannerResult): void {
    if (hasNoBanners()) return;
    this.onbannerShow = done;
    callHost('showBanner', this.unitOf(type, 'default_bid'));
  }

  showBannerAd_withStyle(type: BannerADType, _style?: BannerStyle, done?: BannerResult): void {
    this.showBannerAd_withNode(type, undefined, done);
  }

  hideBannerAd(): void {
    if (!hasNoBanners()) callHost('hideBanner');
  }

  createBannerAd(): Banner {
    return new EmptyBannerAd();
  }

  showSplashAd(type: SplashADType): void {
    if (hasNoAds()) return;
    const unit = this.unitOf(type);
    if (unit) callHost('showSplashAd', unit);
    else log('showSplashAd', '没有开屏id不展示');
  }

  showFeedAd(type: FeedADType): void {
    if (hasNoAds()) return;
    if (this.unitOf(type)) callHost('showFeed');
    else log('showFeedAd', '没有信息流id不展示');
  }

  hideFeedAd(): void {
    if (!hasNoAds()) callHost('hideFeed');
  }

  showMoreGameBtn(node?: Node): void {
    if (fw.isANDROID_OPPO && node) node.active = true;
  }
}
