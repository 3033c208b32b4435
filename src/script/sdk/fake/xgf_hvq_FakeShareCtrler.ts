import type {
  IShareCtrler,
  ShareOptions,
  ShareResult,
} from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { state } from '../../common/state.ts';

export class FakeShareCtrler implements IShareCtrler {
  share(_: ShareOptions | undefined, done: ShareResult): void {
    state.sceneMgr?.showChoosePanel({
      titleText: '提示',
      msgText: '模拟分享',
      yesText: '分享成功',
      noText: '分享失败',
      yesCB: () => done(),
      noCB: () => done('没有分享成功'),
    });
  }
}
