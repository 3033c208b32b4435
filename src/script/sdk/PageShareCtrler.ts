import type {
  IShareCtrler,
  ShareOptions,
  ShareResult,
} from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';

class PageShareCtrler implements IShareCtrler {
  share({ title, query = '' }: ShareOptions = {}, done: ShareResult): void {
    const url = new URL(location.href);
    url.search = query;
    navigator.share({ title, url: url.href }).then(
      () => done(),
      () => done('没有分享成功'),
    );
  }
}

export const pageShare = (): IShareCtrler | undefined =>
  typeof globalThis.navigator?.share === 'function' ? new PageShareCtrler() : undefined;
