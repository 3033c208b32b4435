import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';

/** Ads for a future Douyin build, which has no banners. */
export class DouyinAdCtrler extends WxAdCtrler {
  protected override readonly standardVideo = 'defaultv';

  override showBannerAd_withNode(): void {}
  override showBannerAd_withStyle(): void {}
}
