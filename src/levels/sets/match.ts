// A match moves to show the smallest or the largest number.

import { call, moveTo, sequence } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import { NumberLevel } from '../forms/numbers.ts';

export abstract class MatchNumber extends NumberLevel {
  match = node();
  targetNode = node('target');
  protected override readonly rightAt = { x: 25, y: -100 };

  /** The match shows how. */
  protected override closing(done: () => void): void {
    const { x, y } = this.targetNode;
    this.match.run(sequence(moveTo(0.5, x, y), call(done)));
  }
}
