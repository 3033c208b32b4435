import { bus } from '../../engine/events.ts';
import type {
  IShareCtrler,
  ShareOptions,
  ShareResult,
} from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { callHost } from '../common/hosts.ts';

/** The native host makes the share, and says "share1" or "share0" when it is over. */
export class NativeShareCtrler implements IShareCtrler {
  private stops: (() => void)[] = [];

  /** One at a time, so that a single share never answers two offers. */
  share({ title = '', imageUrl = '', query = '' }: ShareOptions = {}, done: ShareResult): void {
    this.stop();
    const end = (message?: string) => () => {
      this.stop();
      done(message);
    };
    this.stops = [bus.on('share1', end()), bus.on('share0', end('没有分享成功'))];
    callHost('share', title, imageUrl, query);
  }

  private stop(): void {
    for (const stop of this.stops) stop();
    this.stops = [];
  }
}
