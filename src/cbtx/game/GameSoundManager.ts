import { audio } from '../../engine/audio.ts';
import { clip } from '../../engine/bindings.ts';
import { Component } from '../../engine/component.ts';

export class GameSoundManager extends Component {
  bgm = clip('cbtx_bgm');
  click = clip('cbtx_click');
  win = clip('cbtx_win');
  fail = clip('cbtx_fail');
  needle = clip('cbtx_needle');
  private music = 0;

  playBgm(): void {
    this.music = audio.play(this.bgm, true);
  }
  stopMusic(): void {
    audio.stop(this.music);
  }
  playButton(): void {
    audio.playEffect(this.click);
  }
  playWin(): void {
    audio.playEffect(this.win);
  }
  playLose(): void {
    audio.playEffect(this.fail);
  }
  playNeedleCollider(): void {
    audio.playEffect(this.needle);
  }

  override onDestroy(): void {
    this.stopMusic();
  }
}
