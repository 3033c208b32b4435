import { answer, random } from '../../../engine/clock.ts';
import { bus } from '../../../engine/events.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import {
  type AdSteps,
  type ShareOptions,
  VideoADFailCode,
  type VideoResult,
} from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { cst } from '../../../script/config/GameConst.ts';
import { common } from '../../../script/velto_kfw_Common.ts';
import { AppConfig } from '../../config/AppConfig.ts';
import { report } from '../../utils/report.ts';
import type { ShareInfo } from '../server/BaseServer.ts';
import { BaseSDK, type VideoFailed } from './BaseSDK.ts';

type Callback = () => void;

declare global {
  /** The Android host tells of a tap on its privacy button. */
  var onBtnPrivacy: (() => void) | undefined;
}

/** Native hosts count each ad at its beginning and its end. */
function count(name: string): void {
  if (fw.isIOS) common.iOSCustomTrackerWithName(name, { value: 1 });
  else if (fw.isANDROID) common.subEvent(name);
}

const videoSteps: AdSteps = {
  asked: () => count('ad_success_rewarde_count'),
  begun: () => report.page('cbtx_ad001_successpull'),
  watched: () => count('out_rewarde_count'),
};

const insertSteps: AdSteps = {
  asked() {
    count('ad_success_video_count');
    report.ad(103);
  },
  begun: () => report.page('cbtx_ad002_successpull'),
  watched: () => count('out_video_count'),
};

/** The channel as the main game knows it. */
export class ChannelSDK extends BaseSDK {
  /** Who has asked for the banner and still wants it. */
  private banners = 0;

  constructor(private readonly shares: () => ShareInfo[]) {
    super();
    globalThis.onBtnPrivacy = () => answer(() => bus.emit('BtnPrivacyClick'));
  }

  private content(): ShareOptions {
    const entries = this.shares();
    const { title, image } = entries[Math.floor(random() * entries.length)] ?? { title: AppConfig.appName };
    return { title, imageUrl: image };
  }

  override onShareAppMessage(): void {
    fw.sdk.channelCtrler?.fillShareMenu?.(() => this.content());
  }

  override shareAppMessage(done: Callback, failed: Callback): void {
    fw.sdk.share(this.content(), (message) => (message ? failed() : done()));
  }

  override record(start: boolean, done: (path: string | null) => void): void {
    const recorder = fw.sdk.channelCtrler?.recorder;
    if (!recorder) super.record(start, done);
    else if (!start) recorder.stop(done);
    else {
      recorder.stop();
      recorder.start();
      done(null);
    }
  }

  override shareRecord(path: string, done: Callback, failed: Callback): void {
    const recorder = fw.sdk.channelCtrler?.recorder;
    if (recorder) recorder.share(done, failed, AppConfig.appName);
    else super.shareRecord(path, done, failed);
  }

  override showRewardVideo(done: Callback, failed: VideoFailed): void {
    let heard = false;
    const hear: VideoResult = (message, code) => {
      if (heard) return;
      heard = true;
      answer(message ? () => failed(code === VideoADFailCode.NOT_COMPLITE) : done);
    };
    fw.sdk.showVideoAD(hear, cst.VideoADType.NORMAL, videoSteps);
  }

  override showBannerAd(): void {
    this.banners++;
    if (this.banners === 1 || fw.isNative) fw.sdk.showBannerAd(cst.BannerADType.NORMAL, common.sceneMgr?.bannerNode);
  }

  override hideBannerAd(all = false): void {
    this.banners = all || fw.isNative ? 0 : Math.max(0, this.banners - 1);
    if (!this.banners) fw.sdk.hideBannerAd();
  }

  /** Where ads are only played at, this one would be in the way. */
  override showFullAd(): void {
    if (!fw.isUnkown) fw.sdk.showInsertAd(cst.InsertADType.NORMAL, insertSteps);
  }

  override showBoxAd(load: boolean, done: Callback): void {
    if (load) fw.sdk.loadGameBox(done);
    else fw.sdk.showGameBox();
  }
}
