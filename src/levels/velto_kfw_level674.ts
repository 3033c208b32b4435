import { jumpBy } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** Nobody has to give anything away: there is more in the tub. */
export class velto_kfw_level674 extends DropLevel {
  man = part(Sprite);
  woman = part(Sprite);
  manSpriteFrame = 'man-gesturing-ok';
  womanSpriteFrame = 'woman-gesturing-ok';
  bagArraySpriteFrame: Look[] = [];
  /** Scoops on each cone. */
  finshArr = [1, 0];
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly targets = ALL;

  protected override released({ item, i, path, hits: [hit] }: Release): void {
    this.clickMusic();
    const tub = hit === this.last;
    if (tub && this.finshArr[i] < 2) {
      this.finshArr[i]++;
      this.relook(item, this.bagArraySpriteFrame[this.finshArr[i] - 1]);
      if (this.finshArr[0] === this.finshArr[1]) this.autoSolve();
    } else if (hit !== undefined) this.onBtn({ target: item }, i + 1);
    const wait = hit !== undefined && !tub && path > 1;
    this.after(wait ? 0.5 : 0, () => this.slideHome(i));
  }

  protected override right(): void {
    const hop = (node: Node) => node.run(jumpBy(0.8, 0, 0, 40, 4));
    const tub = this.bagArray[this.last];
    this.woman.look = this.womanSpriteFrame;
    this.man.look = this.manSpriteFrame;
    hop(this.woman.node);
    this.after(0.1, () => hop(this.man.node));
    for (const seconds of [0.1, 0.3, 0.5, 0.7]) this.after(seconds, () => this.clickMusic());
    this.after(0.4, () => this.tickBy(tub, 25, 150));
  }
}
