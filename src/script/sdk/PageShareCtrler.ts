import type {
  IShareCtrler,
  ShareOptions,
  ShareResult,
} from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { browser } from './browser.ts';

class PageShareCtrler implements IShareCtrler {
  share({ title, query = '' }: ShareOptions = {}, done: ShareResult): void {
    const url = new browser.URL(browser.location?.href);
    url.search = query;
    browser.navigator?.share?.({ title, url: url.href }).then(
      () => done(),
      () => done('没有分享成功'),
    );
  }
}

export const pageShare = (): IShareCtrler | undefined =>
  typeof browser.navigator?.share === 'function' ? new PageShareCtrler() : undefined;
