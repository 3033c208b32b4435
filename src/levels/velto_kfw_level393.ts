import { node } from '../engine/bindings.ts';
import { StirredLevel } from './forms/posture.ts';

/** Upside down, every glass holds the same: nothing. */
export class velto_kfw_level393 extends StirredLevel {
  layoutNode = node('glasses');
  protected readonly gesture = 'HANDSTAND';
  protected override readonly pause = 1.5;
  protected override readonly wait = 0.5;
  protected override readonly tickAt = { x: 25, y: -300 };

  protected override stir(): void {
    for (const glass of this.layoutNode.children) glass.children[0].active = false;
  }
}
