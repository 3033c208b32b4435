import { call, fadeIn, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';

/** The word itself is what it says; the things of the scene only get in the way. */
export class velto_kfw_level558 extends DropLevel {
  redCircle = node();
  protected override readonly rightId = 2;
  protected override readonly needsFlag = false;
  protected override readonly ceiling = 350;
  protected override readonly crossRides = true;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

  protected override autoSolve(): void {
    this.onBtn({ target: this.redCircle }, 2);
  }
  protected override right(target: Node = this.redCircle): void {
    this.clickMusic();
    target.run(
      sequence(
        fadeIn(0.3),
        call(() => this.tickBy(target, 25, -80)),
      ),
    );
  }
}
