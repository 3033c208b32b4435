import { scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { onPinch } from './forms/fingers.ts';

/** The room can be seen as a whole, or from close by. */
export class velto_kfw_level734 extends DropLevel {
  layOutNode = node('view');
  protected override readonly needsFlag = false;
  protected override readonly targets = 0;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i !== this.last) return;
    onPinch(item, (gap, before) => {
      const wider = Math.hypot(gap.x, gap.y) - Math.hypot(before.x, before.y);
      if (wider) this.layOutNode.run(scaleTo(0.2, wider > 0 ? 1 : 0.5));
    });
  }

  protected override step(_i: number, { x, y }: Point): Point {
    const by = 2 - this.layOutNode.scaleX;
    return { x: x * by, y: y * by };
  }
  protected override allowed(): boolean {
    return true;
  }
  protected override released({ item, i, tap }: Release): void {
    if (tap && i !== this.last) this.onBtn({ target: item }, i);
  }
  protected override right(target: Node = this.bagArray[0]): void {
    this.tickBy(this.inLevel(target));
  }
}
