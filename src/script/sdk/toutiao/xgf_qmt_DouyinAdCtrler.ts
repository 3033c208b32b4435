import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';

/** Videos only. */
export class DouyinAdCtrler extends WxAdCtrler {
  override showBannerAd_withNode(): void {}
  override showBannerAd_withStyle(): void {}
}
