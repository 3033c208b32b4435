import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** Why choose, if the choices can be added up? */
export class velto_kfw_level428 extends DropLevel {
  protected override readonly rightId = 9;
  protected override readonly grow = 0;
  protected override readonly ceiling = 350;
  protected override readonly reach = [1 / 2, 1 / 8] as const;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override released({ item, i, tap, hits: [target] }: Release): void {
    this.clickMusic();
    if (tap) this.onBtn({ target: item }, this.isFinsh ? 9 : 1);
    else if (target !== undefined) this.merge(i, target);
  }

  private merge(i: number, target: number): void {
    const [rich, rather] = this.bagArray;
    const richest = i === 2 || target === 2;
    if (richest && rich.active && rather.active) return;
    this.bagArray[target].active = false;
    (this.bagArray[i].child(0)?.get(Label) as Label).string = richest ? '超级巨有钱' : '很有钱';
    this.isFinsh = richest;
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target);
  }
}
