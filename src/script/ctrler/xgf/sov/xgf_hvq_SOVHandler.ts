import { later } from '../../../../engine/clock.ts';
import { fw } from '../../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import {
  type ShareOptions,
  type ShareResult,
  VideoADFailCode,
  type VideoResult,
} from '../../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { getShareInfo } from '../../../common/service.ts';
import { state } from '../../../common/state.ts';
import type { ShareGroupType, VideoADType } from '../../../config/GameConst.ts';
import { dropRepeats } from '../../../sdk/Video.ts';

const RESULT_DELAY = 250;

/** Plays rewarded video ads and shares the game. */
export class SOVHandler {
  constructor() {
    this.fillShareMenu();
    fw.bb.bms_ipShield.on(this.on_bms_ipShield_vc, this);
  }

  fillShareMenu(): void {
    fw.sdk.channelCtrler?.fillShareMenu?.(() => this._getRandomConfig());
  }

  /** Does nothing yet. Meant for reacting when the player's IP address becomes restricted. */
  on_bms_ipShield_vc(_isShielded: boolean): void {}

  get isIpShield(): boolean {
    return fw.bb.bms_ipShield.value;
  }

  /** Plays a video ad. `onEarned` saves the reward. `done` gets a message only after a failure. */
  warnVideo(done: VideoResult, type: VideoADType, onEarned?: () => void): void {
    const onResult: VideoResult = (message, code) => {
      if (!message) {
        onEarned?.();
        later(RESULT_DELAY, () => done());
      } else if (code === VideoADFailCode.NOT_COMPLITE && fw.isUnkown) this.offerReplay(done, type, onEarned);
      else later(RESULT_DELAY, () => done(message, code));
    };
    fw.sdk.showVideoAD(dropRepeats(onResult), type);
  }

  private offerReplay(done: VideoResult, type: VideoADType, earned?: () => void): void {
    state.sceneMgr?.showChoosePanel({
      msgText: '看完整视频才能获得奖励',
      yesText: '继续观看',
      noText: '关闭',
      yesCB: () => later(100, () => this.warnVideo(done, type, earned)),
      noCB: () => done('没看完视频'),
    });
  }

  /** Plays a video ad instead of sharing. */
  vad2Share(done: ShareResult, type: VideoADType): void {
    this.warnVideo((message) => (message ? done(message) : done()), type);
  }

  /** Does nothing yet. Meant for platforms with their own way of sharing. */
  customShare(..._how: [unknown?, unknown?, unknown?, unknown?]): void {}

  groupShare(done: ShareResult, type?: ShareGroupType, extra?: unknown): void {
    this.cbShare(done, type, extra);
  }

  /** Shares without a reward. */
  commonShare(type?: ShareGroupType, extra?: unknown): void {
    this.cbShare(() => {}, type, extra);
  }

  /** Shares the game. `done` gets a message only if that fails. */
  cbShare(done: ShareResult, _type?: ShareGroupType, extra?: unknown): void {
    let isReported = false;
    const onResult: ShareResult = (message) => {
      if (isReported) return;
      isReported = true;
      done(message);
    };
    fw.sdk.share(this._getRandomConfig(), onResult, extra);
  }

  _getRandomConfig(): ShareOptions {
    const { title, imageUrl } = getShareInfo(3) ?? { title: '这道题把我难住了，快来救我！' };
    return { title, imageUrl };
  }
}
