import type { Banner } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';

/** Where the host itself looks after its banners. */
export class EmptyBannerAd implements Banner {
  show(): void {}
  hide(): void {}
  dispose(): void {}
  onLoad(): void {}
  onError(): void {}
}
