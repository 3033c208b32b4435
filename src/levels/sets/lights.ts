// A light runs from bulb to bulb and is to be stopped at one.

import { node, nodes, part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import type { Look } from '../../engine/look/textures.ts';
import { TouchLevel } from '../forms/touch.ts';

/** So many seconds too soon a press still means the light that comes. */
const EARLY = 0.15;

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
  /** Only the very moment counts. */
  protected readonly strict: boolean = false;
  /** Seconds before each one lights. */
  abstract timeDurations: readonly number[];
  /** The wanted one has just gone out: whoever pressed on seeing it is a little late. */
  private justMissed = false;
  /** When the next one lights. */
  private due = 0;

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
    const pause = this.timeDurations[this.nextIndex];
    this.due = this.timer + pause;
    this.after(pause, () => {
      if (!this.isStart) return;
      this.light(this.curIndex, this.offState);
      this.justMissed = this.curIndex === this.targetIndex;
      if (this.justMissed) {
        this.after(0.2, () => {
          this.justMissed = false;
        });
      }
      this.curIndex = this.nextIndex;
      this.light(this.curIndex, this.onState);
      this.nextIndex = (this.nextIndex + 1) % this.bulbGroup.length;
      this.turningAnim();
    });
  }

  private stop(): void {
    this.cancel();
    const comes = this.nextIndex === this.targetIndex && this.due - this.timer < EARLY;
    if (!this.strict && (this.justMissed || comes)) {
      this.light(this.curIndex, this.offState);
      this.curIndex = this.targetIndex;
      this.light(this.curIndex, this.onState);
    }
    if (this.curIndex === this.targetIndex) this.playRightAction();
    else if (this.curIndex >= 0) this.onBtn(this.bulbGroup[this.curIndex]);
  }
}
