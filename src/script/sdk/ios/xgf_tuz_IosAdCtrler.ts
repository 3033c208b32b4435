import {
  type Banner,
  type IADCtrler,
  VideoADFailCode,
  type VideoResult,
} from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { callHost } from '../../common/hosts.ts';
import { EmptyBannerAd } from '../EmptyBannerAd.ts';
import { hearAd, pauseMusic, resumeMusic } from './xgf_tuz_IosGlobals.ts';

/** Ads of the iOS host, which chooses and places them itself. */
export class IosAdCtrler implements IADCtrler {
  showVideoAD(done: VideoResult): void {
    const ends = {
      unityAds1: () => done(),
      unityAds0: () => done('未完整观看广告', VideoADFailCode.NOT_COMPLITE),
    };
    hearAd(ends, { playAds: pauseMusic, playAdsEnd: resumeMusic });
    callHost('showAds');
  }

  showInsertAd(): void {
    hearAd({ playAdsEnd() {} }, { playAds: pauseMusic });
    callHost('fullscreenAds');
  }

  showBannerAd_withNode(): void {
    callHost('showBannerAds');
  }

  showBannerAd_withStyle(): void {
    callHost('showBannerAds1');
  }

  createBannerAd(): Banner {
    callHost('showBannerAds1');
    return new EmptyBannerAd();
  }
}
