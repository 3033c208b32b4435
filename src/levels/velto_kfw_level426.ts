import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** No green among the paints: two of them make it. */
export class velto_kfw_level426 extends DropLevel {
  greenSprireFrame: Look = { draw: 'circle', fill: '#3fae49' };
  protected override readonly rightId = 9;
  protected override readonly grow = 0.1;
  protected override readonly ceiling = 350;
  protected override readonly recordFollows = false;
  protected override readonly reach = [1 / 2, 1 / 8] as const;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override released({ item, i, hits: [target] }: Release): void {
    this.clickMusic();
    if (target === undefined) this.slideHome(i);
    else if (i && target) {
      this.isFinsh = true;
      this.bagArray[target].active = false;
      this.relook(item, this.greenSprireFrame);
      this.onBtn({ target: item }, 9);
    } else {
      this.onBtn({ target: item }, i);
      this.after(0.5, () => this.slideHome(i));
    }
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target);
  }
}
