import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level438 extends CounterLevel {
  numArray = nodes('num');
  protected readonly answer = 24;

  clickNum({ target }: { target: Node }): void {
    this.playWrongAction(target);
  }

  protected override closing(done: () => void): void {
    this.numArray.forEach((ring, i) => {
      this.after(0.2 * i, () => {
        ring.active = true;
      });
    });
    this.after(0.2 * (this.numArray.length + 1), done);
  }
}
