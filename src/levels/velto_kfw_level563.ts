import { call, moveTo, sequence } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Raw rice is no meal until it has been in the cooker. */
export class velto_kfw_level563 extends DropLevel {
  said = part(Label, 'said');
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly targets = 1;

  protected override released({ item, i, tap, hits }: Release): void {
    if (hits.length) this.isFinsh = true;
    if (tap || hits.length) {
      this.onBtn({ target: item }, 2);
    } else {
      this.clickMusic();
      this.slideHome(i);
    }
  }

  protected override right(bowl: Node = this.bagArray[0]): void {
    const { x, y } = this.bagArray[1];
    bowl.run(
      sequence(
        moveTo(0.1, x, y + 20),
        call(() => {
          this.said.string = '真香！';
          this.tickBy(bowl, 50, -120);
        }),
      ),
    );
  }
}
