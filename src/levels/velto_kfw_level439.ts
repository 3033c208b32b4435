import { node } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level439 extends CounterLevel {
  resultContent = node();
  protected readonly answer = 3;

  protected override closing(done: () => void): void {
    const rings = this.resultContent.children;
    rings.forEach((ring, i) => {
      this.after(0.4 * i, () => {
        ring.active = true;
      });
    });
    this.after(0.4 * rings.length + 0.2, done);
  }
}
