import { call, moveBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

/** The upper cubes stand on others that can't be seen. */
export class velto_kfw_level622 extends CounterLevel {
  questionNode = node('upper');
  protected readonly answer = 9;
  protected override readonly rightAt = { x: 50, y: -60 };

  protected override closing(done: () => void): void {
    this.questionNode.run(sequence(moveBy(0.3, 0, 100), call(done)));
  }
}
