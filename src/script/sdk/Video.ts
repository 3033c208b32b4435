import { audio, type Sound } from '../../engine/sound/audio.ts';
import { VideoADFailCode, type VideoResult } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { Request } from './Request.ts';

let silenced: Sound[] = [];

/** Pauses the music of all three games; other sounds end. */
export function pauseMusic(): void {
  silenced = audio.sounding.filter(({ loop }) => loop);
  for (const { id, loop } of audio.sounding) {
    if (loop) audio.pause(id);
    else audio.stop(id);
  }
}

/** Begins each game's own music anew. */
export function resumeMusic(): void {
  for (const { id } of silenced) audio.restart(id);
  silenced = [];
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

  /** The music goes on until the video is `seen`. */
  override begin(seen = true): boolean {
    const isAwaited = super.begin();
    if (isAwaited && seen) pauseMusic();
    return isAwaited;
  }

  /** The video may be over by now. */
  show(): void {
    if (this.isOpen) pauseMusic();
  }

  leave(message = '未完整观看视频广告'): void {
    this.answer(message, VideoADFailCode.NOT_COMPLITE);
  }
}
