import { call, moveTo, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';
import { swellWith } from './forms/gestures.ts';

/** A slice of melon is a smile. */
export class velto_kfw_level725 extends DropLevel {
  watermelon = node();
  protected override readonly raise = false;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly targets = 1;

  /** The melon swells with everything that is touched. */
  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    swellWith(item, [this.watermelon], () => !this.isEnd);
  }

  protected override right(): void {
    const { x, y } = this.initPos[1].pos;
    this.bagArray[0].run(
      sequence(
        spawn(scaleTo(0.2, 0.7), moveTo(0.2, x, y)),
        call(() => this.tickBy(this.bagArray[this.last], 25, -150)),
      ),
    );
  }
}
