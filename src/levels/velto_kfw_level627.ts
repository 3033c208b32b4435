import { call, fadeTo, sequence } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level627 extends DropLevel {
  shipSpriteFrame = 'own/sheep-black';
  protected override readonly rightId = 2;
  protected override readonly movers = 1;

  protected override released({ item, i, tap, hits: [hit] }: Release): void {
    this.clickMusic();
    if (i) {
      if (tap) this.onBtn({ target: item }, 2);
    } else if (hit) {
      item.active = false;
      this.isFinsh = true;
      this.onBtn({ target: this.bagArray[hit] }, 2);
    } else if (!tap) this.slideHome(0);
  }

  protected override right(sheep: Node = this.bagArray[this.last]): void {
    this.clickMusic();
    sheep.run(
      sequence(
        ...[150, 255, 150, 255].map((opacity) => fadeTo(0.1, opacity)),
        call(() => {
          this.relook(sheep, this.shipSpriteFrame);
          this.after(0.3, () => this.tickBy(sheep, 25, -150));
        }),
      ),
    );
  }
}
