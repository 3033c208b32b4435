import { call, jumpTo, moveTo, sequence } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { swellWith } from './forms/gestures.ts';

/** A zebra on the road makes a crossing. */
export class velto_kfw_level600 extends DropLevel {
  protected override readonly raise = false;
  protected override readonly grow = 0;
  protected override readonly movers = 1;

  /** The two swell together. */
  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i < 2) swellWith(item, this.bagArray.slice(0, 2), () => !this.isEnd);
  }

  protected override released({ item, i, tap, hits }: Release): void {
    if (!tap && !hits.length) {
      this.clickMusic();
      this.slideHome(i);
      return;
    }
    if (i === 0 && hits.length) this.walk(hits[0]);
    if (i !== 2) this.onBtn({ target: item }, i);
  }

  private walk(target: number): void {
    const [zebra, monkey] = this.bagArray;
    if (this.solves(0, target)) {
      this.isFinsh = true;
      monkey.run(jumpTo(0.5, zebra.x - 50, zebra.y - 150, 50, 4));
      return;
    }
    const { x, y } = this.initPos[0].pos;
    const face = (way: number) => {
      (monkey.child(0) as Node).scaleX = way;
    };
    face(1);
    monkey.run(
      sequence(
        moveTo(0.3, x, y),
        call(() => face(-1)),
      ),
    );
  }
}
