import { repeatForever, rotateBy } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';
import { onMoves } from './forms/rub.ts';

export class velto_kfw_level559 extends DropLevel {
  /** The stroking it still needs. */
  clothesDistance = 255;
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly crossRides = true;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    onMoves(
      item,
      () => this.stroke(item),
      () => this.isMoving && !this.isEnd,
    );
  }

  private stroke(item: Node): void {
    this.clothesDistance -= 3;
    if (this.clothesDistance > 0) return;
    this.isFinsh = true;
    this.isMoving = false;
    this.onBtn({ target: item }, 2);
  }

  protected override right(target: Node = this.bagArray[1]): void {
    const [sad, glad] = this.bagArray[1].children;
    sad.active = false;
    glad.active = true;
    glad.child(0)?.run(repeatForever(rotateBy(0.1, -50), rotateBy(0.1, 50)));
    this.tickBy(target, 150, -200);
  }
}
