import {
  type IADCtrler,
  VideoADFailCode,
  type VideoResult,
} from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { state } from '../../common/state.ts';
import type { InsertADType } from '../../config/GameConst.ts';

const NO_BANNER = '本平台暂不支持banner广告';

/** Simulates ads: instead of playing a video, asks whether it was watched. */
export class FakeAdCtrler implements IADCtrler {
  showVideoAD(done: VideoResult): void {
    state.sceneMgr?.showChoosePanel({
      titleText: '提示',
      msgText: '假装看视频',
      yesText: '看完',
      noText: '没看完',
      yesCB: () => done(),
      noCB: () => done('没看完视频', VideoADFailCode.NOT_COMPLITE),
    });
  }

  showInsertAd(type: InsertADType): void {
    console.log('[FakeAdCtrler][showInsertAd]', type);
    state.sceneMgr?.showChoosePanel({
      titleText: '提示',
      msgText: '假装我是个插屏广告',
      yesText: '关闭',
      noText: '关闭',
    });
  }

  showBannerAd_withNode(): void {
    console.log(NO_BANNER);
  }

  showBannerAd_withStyle(): void {
    state.sceneMgr?.showTipsUI(NO_BANNER);
  }
}
