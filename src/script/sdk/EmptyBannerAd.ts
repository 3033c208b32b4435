import type { Banner } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';

/** Does nothing: the native app controls its banners itself. */
export class EmptyBannerAd implements Banner {
  show(): void {}
  hide(): void {}
  dispose(): void {}
  onLoad(): void {}
  onError(): void {}
}
