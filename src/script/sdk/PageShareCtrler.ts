import type {
  IShareCtrler,
  ShareOptions,
  ShareResult,
} from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';

/** What a page can share by itself, where its browser has a way. */
export class PageShareCtrler implements IShareCtrler {
  share({ title, query = '' }: ShareOptions = {}, done: ShareResult): void {
    if (!globalThis.navigator?.share) {
      done('这里还不能分享');
      return;
    }
    const url = new URL(location.href);
    url.search = query;
    navigator.share({ title, url: url.href }).then(
      () => done(),
      () => done('没有分享成功'),
    );
  }
}
