import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Only what is blown up shows its length. */
export class velto_kfw_level673 extends DropLevel {
  bagArraySpriteFrame: Look[] = [];
  finshArr = [0, 0, 0];
  protected override readonly rightId = 3;
  protected override readonly raise = false;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly movers = 1;
  protected override readonly targets = 3;

  protected override moved(man: Node): void {
    const mouth = this.bagArray[1];
    const [from, to] = [this.initPos[0].pos, this.initPos[1].pos];
    mouth.position = { x: man.x + to.x - from.x, y: man.y + to.y - from.y };
    const k = this.hits(1)[0] - 2;
    if (this.finshArr[k] !== 0) return;
    this.finshArr[k] = 1;
    this.relook(this.bagArray[k + 2], this.bagArraySpriteFrame[k]);
    this.clickMusic();
    this.isFinsh = !this.finshArr.includes(0);
  }

  protected override released({ item, i, tap }: Release): void {
    if (tap) this.onBtn({ target: item }, i);
  }

  protected override right(): void {
    this.tickBy(this.bagArray[3], 100, -50);
  }
}
