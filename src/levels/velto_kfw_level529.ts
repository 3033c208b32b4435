import { call, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { KeypadLevel } from './forms/numbers.ts';

export class velto_kfw_level529 extends KeypadLevel {
  match = node();
  targetNode = node('target');
  protected readonly answer: number = 136;
  protected override readonly empty = '';
  protected override readonly rightAt = { x: 25, y: -100 };

  /** The match shows how. */
  protected override closing(done: () => void): void {
    const { x, y } = this.targetNode;
    this.match.run(sequence(moveTo(0.5, x, y), call(done)));
  }
}
