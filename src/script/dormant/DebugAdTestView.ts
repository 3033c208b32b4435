import { setting } from '../config/settings.ts';
import { callSafely, type RuntimeBanner, runtime } from '../sdk/wx/runtime.ts';
import { WxBannerProxy } from '../sdk/wx/xgf_hvq_WxBannerCtrler.ts';
import { PanelBase } from '../ui/panel/PanelBase.ts';
import { toast } from '../ui/toast.ts';

/** Tests banner ads: one created directly, and one through the wrapper that the game uses. */
export class DebugAdTestView extends PanelBase {
  private banner?: RuntimeBanner;
  private handle?: WxBannerProxy;

  private create(top: number): RuntimeBanner | undefined {
    const unit = { adUnitId: setting('AD_QQ_MINI_BANNER') };
    const banner = runtime().createBannerAd?.({ ...unit, style: { left: 0, top, width: 300 } });
    if (!banner) toast('不支持广告条');
    return banner;
  }

  showQQBannerAd(): void {
    this.banner ??= this.create(0);
    callSafely(() => this.banner?.show());
  }

  hideQQBannerAd(): void {
    this.banner?.hide();
  }

  showQQBannerAd_withHandle(): void {
    const banner = this.handle ? undefined : this.create(100);
    if (banner) this.handle = new WxBannerProxy(banner, () => toast('广告条展示成功'));
  }

  hideQQBannerAd_withHandle(): void {
    this.handle?.dispose();
    this.handle = undefined;
  }

  onCloseBtn(): void {
    this.node.destroy();
  }

  override onDestroy(): void {
    this.banner?.destroy();
    this.hideQQBannerAd_withHandle();
  }
}
