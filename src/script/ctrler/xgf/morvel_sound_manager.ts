import { audio } from '../../../engine/audio.ts';
import { clip } from '../../../engine/bindings.ts';
import { storage } from '../../../engine/storage.ts';
import { state } from '../../common/state.ts';

const MUSIC_MUTE = 'velto_kfw_music_mute';

const clipOf = (path: string) => clip(path.replace(/^.*\/|\.mp3$/g, ''));

/** The background music, and whether there is any sound at all. */
class SoundManager {
  music_mute: 0 | 1 = 0;
  bg_music_name: string | null = null;
  bg_music_loop = false;

  constructor() {
    this.set_music_mute(Number(storage.get(MUSIC_MUTE)));
  }

  /** Plays a track from its beginning, also when it is already playing. */
  play_music(path: string | null, loop: boolean): void {
    this.stop_music();
    if (!path) return;
    this.bg_music_name = path;
    this.bg_music_loop = loop;
    if (!this.music_mute) audio.play(clipOf(path), loop);
  }

  stop_music(): void {
    this.pause_music();
    this.bg_music_name = null;
  }

  /** All sound stops, but the track stays in mind. */
  pause_music(): void {
    audio.stopAll();
  }

  resume_music(): void {
    this.play_music(this.bg_music_name, true);
  }

  set_music_mute(mute: number): void {
    if (mute === this.music_mute) return;
    const wanted = mute ? 1 : 0;
    this.music_mute = wanted;
    state.isSoundOn = 1 - wanted;
    if (wanted) this.pause_music();
    else if (this.bg_music_name) audio.play(clipOf(this.bg_music_name), this.bg_music_loop);
    storage.set(MUSIC_MUTE, String(wanted));
  }
}

export const morvel_sound_manager = new SoundManager();
