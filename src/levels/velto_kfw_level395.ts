import { moveBy } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { StirredLevel } from './forms/posture.ts';

/** On its head, a sad mouth smiles; it only has to move below the eyes. */
export class velto_kfw_level395 extends StirredLevel {
  mouth = node();
  protected readonly gesture = 'HANDSTAND';
  protected override readonly pause = 1.5;
  protected override readonly wait = 0.5;
  protected override readonly tickAt = { x: 25, y: -300 };

  protected override stir(): void {
    this.mouth.run(moveBy(0.4, 0, 150));
  }
}
