import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';

/** For a future Douyin build, with videos only. Douyin still uses the ads of the Toutiao build. */
export class DouyinAdCtrler extends WxAdCtrler {
  protected override readonly standardVideo = 'defaultv';

  override showBannerAd_withNode(): void {}
  override showBannerAd_withStyle(): void {}
}
