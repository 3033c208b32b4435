import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

/** Face down, the phone keeps the light from the panel. */
export class velto_kfw_level52 extends PostureLevel {
  gesture = 'ADOWN' as const;
  protected override seconds = 0.8;
  lightNode = node();

  override playRightAction(): void {
    this.lightNode.active = false;
    super.playRightAction();
  }
}
