import { call, jumpTo, moveBy, sequence } from '../engine/actions.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** The box must stand in the rabbit's way before the carrot shows. */
export class velto_kfw_level688 extends DropLevel {
  boxSpriteFrame!: Look;
  /** The rabbit hops. */
  isRuning = false;
  protected override readonly recordFollows = false;

  protected override get blocked(): boolean {
    return this.isEnd || this.isRuning;
  }
  protected override movable(i: number): boolean {
    return i === 1;
  }
  protected override released({ i, tap }: Release): void {
    this.clickMusic();
    if (i === 2 && tap) this.spring();
  }

  private spring(): void {
    const [rabbit, , lure] = this.bagArray;
    this.isRuning = true;
    lure.child(0)?.run(moveBy(0.1, 0, 70));
    rabbit.run(
      sequence(
        jumpTo(0.5, lure.x, lure.y, 30, 5),
        call(() => this.onBtn({ target: rabbit }, 0)),
      ),
    );
  }

  protected override tick(): void {
    if (this.isEnd || !this.isRuning) return;
    const [rabbit, box] = this.bagArray;
    if (
      Math.abs(rabbit.x - box.x) >= (rabbit.width + box.width) / 4 ||
      Math.abs(rabbit.y - box.y) >= (rabbit.height + box.height) / 4
    )
      return;
    this.isRuning = false;
    rabbit.stopAllActions();
    rabbit.active = false;
    (box.child(1) as Node).active = false;
    this.relook(box.child(0), this.boxSpriteFrame);
    this.autoSolve();
  }

  protected override right(): void {
    this.tickBy(this.bagArray[1], 50, -100);
  }
  override init(): void {
    this.allHome();
    (this.bagArray[2].child(0) as Node).y -= 70;
    this.isRuning = false;
  }
}
