import type {
  IShareCtrler,
  ShareOptions,
  ShareResult,
} from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { runtime } from './runtime.ts';

export class WxShareCtrler implements IShareCtrler {
  share({ title, imageUrl, query }: ShareOptions = {}, done: ShareResult): void {
    const wx = runtime();
    if (!wx.shareAppMessage) {
      done('不支持分享，请更新微信版本');
      return;
    }
    wx.shareAppMessage({ title, imageUrl, query, success: () => done(), fail: () => done('没有分享成功') });
  }
}
