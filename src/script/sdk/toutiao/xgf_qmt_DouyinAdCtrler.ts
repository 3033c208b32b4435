import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';

/** Videos only, for a build of its own: until there is one, the ads of the other app with this runtime serve. */
export class DouyinAdCtrler extends WxAdCtrler {
  protected override readonly standardVideo = 'defaultv';

  override showBannerAd_withNode(): void {}
  override showBannerAd_withStyle(): void {}
}
