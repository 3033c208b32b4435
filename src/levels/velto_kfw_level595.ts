import { node } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level595 extends CounterLevel {
  redCircle = node();
  protected readonly answer = 0;

  protected override closing(done: () => void): void {
    this.redCircle.active = true;
    this.after(0.3, done);
  }
}
