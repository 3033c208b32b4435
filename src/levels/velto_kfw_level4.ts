import { nodes } from '../engine/bindings.ts';
import { DragLevel } from './forms/drag.ts';

/** The sixth leaf stands in the question. */
export class velto_kfw_level4 extends DragLevel {
  leafNode = nodes('leaf');
  protected override readonly released = false;

  protected right(): boolean {
    const [first, ...others] = this.leafNode;
    return others.every((leaf) => Math.abs(leaf.x - first.x) <= 50);
  }
}
