import { call, scaleTo, sequence } from '../engine/actions.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { type Bounds, DropLevel, type Release } from './forms/drop.ts';

/** What can't be pumped up leaves the screen. */
export class velto_kfw_level604 extends DropLevel {
  bulbSpriteFrame: Look = 'balloon';
  isRuning = false;
  finshArr = [0, 0, 0];

  hitBtn(): void {
    if (this.isRuning) return;
    this.isRuning = true;
    this.clickMusic();
    this.bagArray.forEach((balloon, i) => {
      if (i < 2) {
        this.relook(balloon.child(0), this.bulbSpriteFrame);
        this.finshArr[i] = 1;
      }
      balloon.run(
        sequence(
          scaleTo(0.1, 1.05),
          scaleTo(0.1, 1),
          call(() => {
            this.isRuning = false;
          }),
        ),
      );
    });
  }

  protected override movable(i: number): boolean {
    return i === this.last;
  }
  protected override get area(): Bounds {
    return { ...super.area, left: Number.NEGATIVE_INFINITY, right: Number.POSITIVE_INFINITY };
  }

  protected override moved(item: Node): void {
    const [first, second] = this.finshArr;
    if (!first || !second || !this.atSide(item)) return;
    item.active = false;
    this.isMoving = false;
    this.autoSolve();
  }

  protected override released({ i, path }: Release): void {
    this.clickMusic();
    if (path > 1) this.slideHome(i);
  }
}
