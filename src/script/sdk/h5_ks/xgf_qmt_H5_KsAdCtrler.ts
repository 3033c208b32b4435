import { later } from '../../../engine/clock.ts';
import type { Node } from '../../../engine/node.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type {
  Banner,
  BannerResult,
  BannerStyle,
  IADCtrler,
  VideoResult,
} from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import type { BannerADType } from '../../config/GameConst.ts';
import { browser } from '../browser.ts';
import { EmptyBannerAd } from '../EmptyBannerAd.ts';
import { Video } from '../Video.ts';

declare global {
  var onAdReady: ((kind: KsAdType, ready: unknown) => void) | undefined;
  var onAdClose: ((kind: KsAdType, result: KsAdResult) => void) | undefined;
}

enum KsAdType {
  TYPE_VIDEO = 1,
  TYPE_INSERT,
}
enum KsAdResult {
  TYPE_COMPLETE = 1,
  TYPE_SKIP,
  TYPE_FAILED,
}

const YES = ['true', '1'];

/** Sends a command to the native app, which intercepts the URLs that the page opens. */
function openLink(method: string, adType: KsAdType): void {
  const frame = browser.document.createElement('iframe');
  frame.width = '1';
  frame.height = '1';
  frame.style.display = 'none';
  frame.src = `cheetahbridge://${method}?${fw.Util.objToPath({ adType })}`;
  browser.document.body.append(frame);
  later(100, () => frame.remove());
}

/** Ads of the Kuaishou app, which has no banners. The app may send numbers as strings. */
export class H5_KsAdCtrler implements IADCtrler {
  private video?: Video;

  constructor() {
    globalThis.onAdReady = (kind, ready) => this.onAdReady(Number(kind), YES.includes(String(ready)));
    globalThis.onAdClose = (kind, result) => {
      if (Number(kind) !== KsAdType.TYPE_INSERT) this.onVideoClose(Number(result));
    };
  }

  showVideoAD(done: VideoResult): void {
    this.video = new Video(done);
    openLink('isAdReady', KsAdType.TYPE_VIDEO);
  }

  showInsertAd(): void {
    Video.cancelPending();
    openLink('isAdReady', KsAdType.TYPE_INSERT);
  }

  private onAdReady(kind: KsAdType, ready: boolean): void {
    if (kind === KsAdType.TYPE_VIDEO && !ready) this.video?.fail();
    else if (ready && (kind === KsAdType.TYPE_INSERT || this.video?.begin())) openLink('showAd', kind);
  }

  private onVideoClose(result: KsAdResult): void {
    if (result === KsAdResult.TYPE_COMPLETE) this.video?.finish();
    else if (result === KsAdResult.TYPE_FAILED) this.video?.fail();
    else this.video?.reportSkipped();
  }

  showBannerAd_withNode(_type: BannerADType, _node?: Node, done?: BannerResult): void {
    done?.();
  }

  showBannerAd_withStyle(_type: BannerADType, _style?: BannerStyle, done?: BannerResult): void {
    done?.();
  }

  createBannerAd(): Banner {
    return new EmptyBannerAd();
  }
}
