import { call, fadeIn, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level435 extends CounterLevel {
  redCircle = node();
  protected readonly answer = 7;

  protected override closing(done: () => void): void {
    this.redCircle.run(sequence(fadeIn(0.3), call(done)));
  }
}
