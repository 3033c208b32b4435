import { node, nodes, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { PointLevel } from './forms/touch.ts';

export class velto_kfw_level351 extends PointLevel {
  bulbGroup = nodes('bulb');
  greenLongBtn = node('greenLongBtn');
  btnLabel = part(Label, 'btnLabel');
  onState: Look = 'light-bulb';
  offState: Look = { draw: 'picture', name: 'light-bulb', fill: '#c9c2cf' };
  isStart = false;
  nextIndex = 0;
  curIndex = -1;
  targetIndex = 3;
  timeDurations = [0.3, 0.3, 0.3, 0.3, 0.1];

  override onLoad(): void {
    this.greenLongBtn.on('touch-end', () => {
      if (!this.only1) return;
      this.isStart = !this.isStart;
      this.btnLabel.string = this.isStart ? '停止' : '开始';
      if (this.isStart) {
        this.turningAnim();
        this.playBtnSound();
      } else this.judge();
    });
  }

  private judge(): void {
    this.stopAnim();
    if (this.curIndex === this.targetIndex) {
      this.only1 = false;
      this.playRightAction();
    } else if (this.curIndex >= 0) this.onBtnWrong(this.bulbGroup[this.curIndex].getWorldPosition());
  }

  private light(i: number, on: boolean): void {
    const sprite = this.bulbGroup[i]?.get(Sprite);
    if (sprite) sprite.look = on ? this.onState : this.offState;
  }

  turningAnim(): void {
    this.cancel();
    this.after(this.timeDurations[this.nextIndex], () => {
      this.light(this.curIndex, false);
      this.light(this.nextIndex, true);
      this.curIndex = this.nextIndex;
      this.nextIndex = (this.nextIndex + 1) % this.bulbGroup.length;
      this.turningAnim();
    });
  }

  stopAnim(): void {
    this.cancel();
  }
}
