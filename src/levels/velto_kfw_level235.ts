import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level235 extends PostureLevel {
  /** What was shaken, and what comes of it. */
  btn3 = node('btn3');
  btn6 = node('btn6');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;

  protected override solve(): void {
    this.btn3.active = false;
    this.btn6.active = true;
    super.solve();
  }
}
