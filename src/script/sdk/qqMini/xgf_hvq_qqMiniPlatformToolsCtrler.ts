import { runtime } from '../wx/runtime.ts';
import { WxPlatformToolsCtrler } from '../wx/xgf_hvq_WxPlatformToolsCtrler.ts';

export class qqMiniPlatformToolsCtrler extends WxPlatformToolsCtrler {
  override stopAccelerometerEvent(): void {
    super.stopAccelerometerEvent();
    runtime().stopAccelerometer?.({});
  }
}
