import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level235 extends PostureLevel {
  standing = node('btn3');
  fallen = node('btn6');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;

  protected override solve(): void {
    this.standing.active = false;
    this.fallen.active = true;
    super.solve();
  }
}
