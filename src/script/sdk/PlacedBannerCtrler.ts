import type { Node } from '../../engine/node.ts';
import type { BannerResult, BannerStyle } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { type AdUnit, callSafely, type PlacedBanner } from './wx/runtime.ts';
import type { BannerCtrler } from './wx/xgf_hvq_WxBannerCtrler.ts';

/** Shows banners that can't be moved. Reuses the same banner until `destroy` is called. */
export class PlacedBannerCtrler implements BannerCtrler {
  private _banner?: PlacedBanner;

  constructor(private readonly make: (unit?: AdUnit) => PlacedBanner | undefined) {}

  showWithNode(unit: AdUnit | undefined, _node?: Node, done?: BannerResult): void {
    this.showWithStyle(unit, undefined, done);
  }

  showWithStyle(unit: AdUnit | undefined, _style?: BannerStyle, done?: BannerResult): void {
    const kept = this._banner;
    const banner = kept ?? this.make(unit);
    this._banner = banner;
    if (kept) done?.();
    else if (banner) this.follow(banner, done);
    else done?.('不支持广告条');
    callSafely(() => banner?.show());
  }

  private follow(banner: PlacedBanner, done?: BannerResult): void {
    banner.onLoad(() => done?.());
    banner.onError((error) => {
      console.warn('[PlacedBannerCtrler]', error);
      if (this._banner === banner) this.destroy();
      done?.('广告条展示失败');
    });
  }

  hide(): void {
    this._banner?.hide();
  }

  destroy(): void {
    this._banner?.destroy();
    this._banner = undefined;
  }
}
