import { sameData } from '../engine/button.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { PostureLevel } from './forms/posture.ts';

/** The third is the cleverest only while the phone is upside down. */
export class velto_kfw_level48 extends PostureLevel {
  gesture = 'HANDSTAND' as const;
  protected override seconds = Number.POSITIVE_INFINITY;
  override rightId = 3;

  override onBtn(event: TouchEvent, data: string): void {
    if (!this.only1) return;
    if (sameData(data, this.rightId) && !this.posture.isStart) this.miss(this.rightId - 1);
    else super.onBtn(event, data);
  }
}
