import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';

/** For a future Douyin build: videos only. Until then, Douyin uses the Toutiao build's ads. */
export class DouyinAdCtrler extends WxAdCtrler {
  protected override readonly standardVideo = 'defaultv';

  override showBannerAd_withNode(): void {}
  override showBannerAd_withStyle(): void {}
}
