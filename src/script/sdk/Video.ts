import { VideoADFailCode, type VideoResult } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { morvel_sound_manager } from '../ctrler/xgf/morvel_sound_manager.ts';
import { Request } from './Request.ts';

let musicWaits = false;

export function pauseMusic(): void {
  musicWaits = true;
  morvel_sound_manager.pause_music();
}

/** Only after a pause, since the music begins anew. */
export function resumeMusic(): void {
  if (musicWaits) morvel_sound_manager.resume_music();
  musicWaits = false;
}

let latest: Video | undefined;

/** A rewarded video. Only one is waited for: the next one, or another ad, takes its place. */
export class Video extends Request<Parameters<VideoResult>> {
  constructor(done: VideoResult) {
    const end: VideoResult = (...result) => {
      resumeMusic();
      done(...result);
    };
    super(end, ['内容正在加载中，请稍后再试！', VideoADFailCode.AD_ERROR]);
    Video.drop();
    latest = this;
  }

  static drop(): void {
    latest?.fail();
  }

  override begin(): boolean {
    const isAwaited = super.begin();
    if (isAwaited) pauseMusic();
    return isAwaited;
  }

  leave(message = '未完整观看视频广告'): void {
    this.answer(message, VideoADFailCode.NOT_COMPLITE);
  }
}
