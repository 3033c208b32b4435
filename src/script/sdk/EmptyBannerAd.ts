import type { Banner } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';

/** Does nothing, because the surrounding app controls the banners or has none. */
export class EmptyBannerAd implements Banner {
  show(): void {}
  hide(): void {}
  dispose(): void {}
  onLoad(): void {}
  onError(): void {}
}
