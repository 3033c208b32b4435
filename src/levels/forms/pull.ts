import { call, moveBy, sequence } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { AutoLevel } from './auto.ts';
import { carry, within } from './carry.ts';
import { onPinch } from './gestures.ts';

/** A picture of two halves that only two fingers get apart. One finger just carries it about. */
export abstract class PullLevel extends AutoLevel {
  bookSItem1 = node('item1');
  protected override readonly pause = 1.2;
  /** Whether the fingers lie as they should. */
  protected abstract pulls(gap: Point): boolean;
  /** Where the first half goes; the second one goes the other way. */
  protected abstract readonly way: readonly [number, number];
  /** Where the tick stands, seen from the picture. */
  protected abstract readonly beside: readonly [number, number];

  override onLoad(): void {
    super.onLoad();
    const { bookSItem1: picture } = this;
    onPinch(
      picture,
      ({ x, y }) => {
        this.isFinsh ||= this.pulls({ x: Math.abs(x), y: Math.abs(y) });
      },
      () => !this.isEnd,
    );
    carry(this, picture, {
      step: (item, by) => (this.isFinsh ? item.position : within()(item, by)),
      lifted: () => {
        if (this.isFinsh) this.onBtn({ target: picture }, 2);
      },
    });
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.bookSItem1 }, 2);
  }
  protected override right(): void {
    this.openAnim();
    this.playBtnSound();
  }

  openAnim(): void {
    const [x, y] = this.way;
    const [dx, dy] = this.beside;
    const [first, second] = this.bookSItem1.children as [Node, Node];
    first.run(moveBy(0.5, x, y));
    second.run(
      sequence(
        moveBy(0.5, -x, -y),
        call(() => this.tickBy(this.bookSItem1, dx, dy)),
      ),
    );
  }
}
