import type { VideoADType } from '../../config/GameConst.ts';
import type { AdUnit } from '../wx/runtime.ts';
import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';

/** Ads for a future Douyin build, which has no banners. */
export class DouyinAdCtrler extends WxAdCtrler {
  protected override videoUnit(type: VideoADType): AdUnit | undefined {
    return this.toAdUnit(this.unitOf(type, 'defaultv'));
  }

  override showBannerAd_withNode(): void {}
  override showBannerAd_withStyle(): void {}
}
