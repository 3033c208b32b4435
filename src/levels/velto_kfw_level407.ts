import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';

export class velto_kfw_level407 extends AutoLevel {
  chameleonSprite = part(Sprite, 'chameleon');
  chameleonSpriteFrame: Look[] = ['#f8312f', '#ffb02e', '#8d65c5', '#00a84f'].map((fill) => ({
    draw: 'layers',
    layers: [
      { look: { draw: 'picture', name: 'own/chameleon', fill }, size: [460, 460] },
      { look: 'own/chameleon-face', size: [460, 460] },
    ],
  }));
  goBtnLabel = part(Label, 'goBtn/label');
  /** How long each colour lasts. */
  timeDurations = [0.4, 0.4, 0.4, 0.2];
  targetIndex = 3;
  curIndex = 0;
  isStart = false;
  timer1 = 0;

  override onLoad(): void {
    super.onLoad();
    this.show(0);
  }

  private show(i: number): void {
    this.curIndex = i;
    this.chameleonSprite.look = this.chameleonSpriteFrame[i];
    this.timer1 = this.timeDurations[i];
  }

  gotBtn(): void {
    if (this.isEnd) return;
    this.isStart = !this.isStart;
    this.timer1 = this.timeDurations[this.curIndex];
    this.goBtnLabel.string = this.isStart ? '停止' : '开始';
    if (this.isStart) {
      this.clickMusic();
      return;
    }
    this.isFinsh = this.curIndex === this.targetIndex;
    this.onBtn({}, 2);
  }

  protected override tick(dt: number): void {
    if (this.isEnd || !this.isStart) return;
    this.timer1 -= dt;
    if (this.timer1 < 0) this.show((this.curIndex + 1) % this.timeDurations.length);
  }

  protected override autoSolve(): void {
    this.show(this.targetIndex);
    super.autoSolve();
  }
  protected override wrong(): void {
    this.playWrongAction(this.chameleonSprite.node);
  }
}
