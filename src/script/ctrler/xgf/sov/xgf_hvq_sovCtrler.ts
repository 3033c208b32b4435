import { later } from '../../../../engine/clock.ts';
import { fw } from '../../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type {
  ShareResult,
  VideoResult,
} from '../../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import type { ShareGroupType, VideoADType } from '../../../config/GameConst.ts';
import { toast } from '../../../ui/toast.ts';
import { SOVHandler } from './xgf_hvq_SOVHandler.ts';
import { SOVHandler_Wx } from './xgf_hvq_SOVHandler_wx.ts';

/** Time to read what the video is for; a second tap meanwhile is dropped. */
const LEAD = 1000;

/** Rewards that are paid for with a video or a share. */
export class SOVCtrler {
  private readonly _sovHandler = fw.isWX || fw.isBD ? new SOVHandler_Wx() : new SOVHandler();
  private readonly vRest = fw.Util.getRester(
    (type: VideoADType, done: VideoResult, earned?: () => void) => this._video(type, done, earned),
    LEAD,
  );
  private readonly sgRest = fw.Util.getRester(
    (done: ShareResult, type?: ShareGroupType, extra?: unknown) => this._sovHandler.groupShare(done, type, extra),
    LEAD,
  );

  get isIpShield(): boolean {
    return this._sovHandler.isIpShield;
  }

  videoOrShare(type: VideoADType, done: VideoResult, earned?: () => void): void {
    this.video(type, done, earned);
  }

  video(type: VideoADType, done: VideoResult, earned?: () => void): void {
    this.vRest.do(type, done, earned);
  }

  _video(type: VideoADType, done: VideoResult, earned?: () => void): void {
    toast('看完视频即可获得奖励');
    later(LEAD, () => this._sovHandler.warnVideo(done, type, earned));
  }

  share(done: ShareResult, type?: ShareGroupType, extra?: unknown): void {
    this._sovHandler.cbShare(done, type, extra);
  }

  share_group(done: ShareResult, type?: ShareGroupType, extra?: unknown): void {
    this.sgRest.do(done, type, extra);
  }

  share_common(): void {
    this._sovHandler.commonShare();
  }
}
