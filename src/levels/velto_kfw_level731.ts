import { call, moveTo, sequence } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';

/** The child cries for a reason: it goes out of the window. */
export class velto_kfw_level731 extends DropLevel {
  protected override readonly movers = 3;
  protected override readonly targets = 2;

  protected override right(): void {
    this.bagArray[0].run(
      sequence(
        moveTo(0.2, -268.6, 500),
        call(() => {
          (this.bagArray[this.last - 1].child(0) as Node).active = true;
          this.tickBy(this.bagArray[this.last]);
        }),
      ),
    );
  }
}
