import { clock } from '../../../engine/clock.ts';
import type { Node } from '../../../engine/node.ts';
import {
  type BannerResult,
  type BannerStyle,
  type IADCtrler,
  VideoADFailCode,
  type VideoResult,
} from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import type { BannerADType, InsertADType, VideoADType } from '../../config/GameConst.ts';
import { morvel_sound_manager } from '../../ctrler/xgf/morvel_sound_manager.ts';
import { UnitAdCtrler } from '../UnitAdCtrler.ts';
import { attempt, type RewardedVideo, runtime } from './runtime.ts';
import { WxBannerCtrler } from './xgf_hvq_WxBannerCtrler.ts';

const REST = 1000;

/** Ads of the WeChat runtime, and of those made after it. */
export class WxAdCtrler extends UnitAdCtrler implements IADCtrler {
  protected readonly tooOld: string = '不支持视频广告，请更新微信版本';
  protected readonly bannerC = this._createBannerCtrler();
  /** When a video was last asked for or shown. */
  private lastVideoPlayTime = Number.NEGATIVE_INFINITY;
  private giveUp?: () => void;

  protected _createBannerCtrler(): WxBannerCtrler {
    return new WxBannerCtrler();
  }

  protected _createRewardedVideoAd(adUnitId: string): RewardedVideo | undefined {
    return runtime().createRewardedVideoAd?.({ adUnitId });
  }

  showVideoAD(done: VideoResult, type: VideoADType): void {
    const { NOT_SUPPORT, NOT_READY, UNKNOW_TYPE } = VideoADFailCode;
    const unit = this.unitOf(type, 'default_vid');
    // The device's clock may have been set back meanwhile.
    const rested = Math.abs(clock.now() - this.lastVideoPlayTime) >= REST;
    if (!runtime().createRewardedVideoAd) done(this.tooOld, NOT_SUPPORT);
    else if (!rested) done('视频广告还在准备中，请稍后尝试', NOT_READY);
    else if (!unit) done(`未知广告类型v:${type}`, UNKNOW_TYPE);
    else {
      const ad = this._createRewardedVideoAd(unit);
      if (ad) this.play(ad, done);
      else done(`${this.tooOld}:${type}`, NOT_SUPPORT);
    }
  }

  /** The runtime has one object for each unit, so whoever still waits for an earlier video has to stop listening. */
  private play(ad: RewardedVideo, done: VideoResult): void {
    this.giveUp?.();
    this.lastVideoPlayTime = clock.now();
    let over = false;
    let silent = false;

    const end: VideoResult = (message, code) => {
      if (over) return;
      over = true;
      ad.offClose?.(onClose);
      ad.offError?.(onError);
      if (silent) morvel_sound_manager.resume_music();
      done(message, code);
    };
    const fail = () => end('内容正在加载中，请稍后再试！', VideoADFailCode.AD_ERROR);
    const onClose = (report?: { isEnded?: boolean }) =>
      end(report && !report.isEnded ? '未完整观看视频广告' : '', VideoADFailCode.NOT_COMPLITE);
    const onError = (error: unknown) => console.warn('[WxAdCtrler][showVideoAD]', error);

    const show = async () => {
      await ad.load();
      if (over) return;
      this.lastVideoPlayTime = clock.now();
      silent = true;
      morvel_sound_manager.pause_music();
      await ad.show();
    };
    this.giveUp = fail;
    ad.onClose(onClose);
    ad.onError(onError);
    show().catch((error) => {
      onError(error);
      fail();
    });
  }

  showInsertAd(type: InsertADType): void {
    const adUnitId = this.unitOf(type);
    const ad = adUnitId ? runtime().createInterstitialAd?.({ adUnitId }) : undefined;
    if (!ad) return;
    const onLoad = () => {
      ad.offLoad?.(onLoad);
      attempt(() => ad.show());
    };
    ad.onLoad(onLoad);
  }

  showBannerAd_withNode(type: BannerADType, node: Node, done?: BannerResult): void {
    this.bannerC.showWithNode(this.unitOf(type, 'default_bid'), node, done);
  }

  showBannerAd_withStyle(type: BannerADType, style?: BannerStyle, done?: BannerResult): void {
    this.bannerC.showWithStyle(this.unitOf(type, 'default_bid'), style, done);
  }

  createBannerAd(): undefined {}

  hideBannerAd(): void {
    this.bannerC.hide();
  }

  destoryBannerAd(): void {
    this.bannerC.destroy();
  }

  showMoreGameBtn(node?: Node): void {
    if (!runtime().navigateToMiniProgram) console.warn('[WxAdCtrler][showMoreGameBtn]', '没有跳转其他小游戏方法');
    else if (node) node.active = true;
  }
}
