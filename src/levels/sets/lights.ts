// A light runs from bulb to bulb and is to be stopped at one.

import { node, nodes, part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import type { Look } from '../../engine/look/textures.ts';
import { TouchLevel } from '../forms/touch.ts';

export abstract class RunningLight extends TouchLevel {
  bulbGroup = nodes('bulb');
  greenLongBtn = node('button');
  btnLabel = part(Label, 'button/text');
  onState: Look = 'light-bulb';
  offState: Look = 'own/bulb-off';
  isStart = false;
  curIndex = -1;
  nextIndex = 0;
  abstract targetIndex: number;
  /** Seconds before each bulb lights. */
  abstract timeDurations: readonly number[];

  override onLoad(): void {
    this.greenLongBtn.on('touch-end', () => this.press());
  }

  /** Starts the light, or stops it. */
  protected press(): void {
    if (!this.only1) return;
    this.isStart = !this.isStart;
    this.btnLabel.string = this.isStart ? '停止' : '开始';
    if (this.isStart) {
      this.playBtnSound();
      this.turningAnim();
    } else this.stop();
  }

  private light(i: number, look: Look): void {
    if (i >= 0) this.relook(this.bulbGroup[i], look);
  }

  turningAnim(): void {
    this.after(this.timeDurations[this.nextIndex], () => {
      if (!this.isStart) return;
      this.light(this.curIndex, this.offState);
      this.curIndex = this.nextIndex;
      this.light(this.curIndex, this.onState);
      this.nextIndex = (this.nextIndex + 1) % this.bulbGroup.length;
      this.turningAnim();
    });
  }

  private stop(): void {
    this.cancel();
    if (this.curIndex === this.targetIndex) this.playRightAction();
    else if (this.curIndex >= 0) this.onBtn(this.bulbGroup[this.curIndex]);
  }
}
