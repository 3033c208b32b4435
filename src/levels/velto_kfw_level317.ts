import { node } from '../engine/bindings.ts';
import { StirredLevel } from './forms/posture.ts';

export class velto_kfw_level317 extends StirredLevel {
  rightGril = node();
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;

  protected override stir(): void {
    this.rightGril.active = true;
  }
}
