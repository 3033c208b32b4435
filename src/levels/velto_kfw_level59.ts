import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

/** Upside down, the full one pours out. */
export class velto_kfw_level59 extends PostureLevel {
  gesture = 'HANDSTAND' as const;
  protected override seconds = 1;
  waterNode = node();

  override playRightAction(): void {
    super.playRightAction();
    this.waterNode.active = true;
  }
}
