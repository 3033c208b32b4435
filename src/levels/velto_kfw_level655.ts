import { nodes } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

/** The question ends in one, too. */
export class velto_kfw_level655 extends CounterLevel {
  numberContent = nodes('num');
  protected readonly answer = 6;

  protected override closing(done: () => void): void {
    this.numberContent.forEach((mark, i) => {
      this.after(0.2 * i, () => {
        mark.active = true;
      });
    });
    this.after(0.2 * this.numberContent.length, done);
  }
}
