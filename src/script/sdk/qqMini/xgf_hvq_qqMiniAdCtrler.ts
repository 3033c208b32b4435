import { later } from '../../../engine/clock.ts';
import type { Node } from '../../../engine/node.ts';
import type { BannerResult, BannerStyle } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { state } from '../../common/state.ts';
import { type BannerADType, cst } from '../../config/GameConst.ts';
import { type AppBox, callSafely, runtime } from '../wx/runtime.ts';
import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';

export class qqMiniAdCtrler extends WxAdCtrler {
  private box?: AppBox;
  /** Cancels a banner that hasn't been created yet. */
  private cancelBanner = () => {};

  private scheduleBanner(show: () => void): void {
    if (state.isAuditing === 1) return;
    this.cancelBanner();
    this.cancelBanner = later(0, show);
  }

  override showBannerAd_withNode(type: BannerADType, node: Node, done?: BannerResult): void {
    this.scheduleBanner(() => super.showBannerAd_withNode(type, node, done));
  }

  override showBannerAd_withStyle(type: BannerADType, style?: BannerStyle, done?: BannerResult): void {
    this.scheduleBanner(() => super.showBannerAd_withStyle(type, style, done));
  }

  override hideBannerAd(): void {
    this.cancelBanner();
    super.hideBannerAd();
  }

  override showMoreGameBtn(node?: Node): void {
    if (!node) return;
    this.loadGameBox(() => {
      if (node.isValid) node.active = true;
    });
  }

  /** Loads the panel that recommends other games. Doesn't call `done` if that fails. */
  loadGameBox(done: () => void): void {
    if (this.box) {
      done();
      return;
    }
    callSafely(async () => {
      const unit = this.toAdUnit(this.unitOf(cst.GameboxADType.NORMAL));
      const box = unit && runtime('createAppBox').createAppBox?.(unit);
      await box?.load();
      this.box ??= box;
      if (box) done();
    });
  }

  showGameBox(): void {
    callSafely(() => this.box?.show());
  }
}
