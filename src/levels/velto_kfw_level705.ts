import { nodes } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

/** The holes are counted off. */
export class velto_kfw_level705 extends CounterLevel {
  numberContent = nodes('num');
  protected readonly answer = 7;

  protected override closing(done: () => void): void {
    this.numberContent.forEach((number, i) => {
      this.after(0.2 * i, () => {
        number.active = true;
      });
    });
    this.after(0.2 * this.numberContent.length, done);
  }
}
