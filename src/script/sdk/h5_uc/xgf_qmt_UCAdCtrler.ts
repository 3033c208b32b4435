import { PlacedBannerCtrler } from '../PlacedBannerCtrler.ts';
import { runtime } from '../wx/runtime.ts';
import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';

const PLACE = { gravity: 7, left: 0, bottom: 0, height: 200 };

export class UCAdCtrler extends WxAdCtrler {
  protected override _createBannerCtrler(): PlacedBannerCtrler {
    return new PlacedBannerCtrler(() => {
      const uc = runtime();
      return uc.createBannerAd?.({ style: { ...PLACE, width: uc.getSystemInfoSync?.().screenWidth } });
    });
  }
}
