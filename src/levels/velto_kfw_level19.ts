import { node, nodes } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { ConfirmLevel } from './forms/classic.ts';
import { lies, stopDrags } from './forms/drag.ts';

/** The question's full stop makes the number small. */
export class velto_kfw_level19 extends ConfirmLevel {
  /** Three slots for digits, and the place of the point. */
  frameNode = nodes('frame');
  pointNode = node('num4');
  /** Where the digits lie at first. */
  posNode = nodes('pos');
  /** The digit in each slot; 0 is none. */
  btnIndexList = [0, 0, 0];

  onBtn({ target }: TouchEvent, data: string): void {
    if (!this.free) return;
    this.playBtnSound();
    const digit = Number(data);
    const taken = this.btnIndexList.indexOf(digit);
    const slot = taken < 0 ? this.btnIndexList.indexOf(0) : taken;
    this.btnIndexList[slot] = taken < 0 ? digit : 0;
    target.position = (taken < 0 ? this.frameNode[slot] : this.posNode[digit - 1]).position;
  }

  protected right(): boolean {
    return lies(this.pointNode, this.frameNode[3], [-15, 15], [-30, 30]) && this.btnIndexList.join('') === '123';
  }

  protected override solve(): void {
    stopDrags(this.node);
    super.solve();
  }
}
