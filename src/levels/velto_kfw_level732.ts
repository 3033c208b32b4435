import { call, delay, moveByX, moveTo, scaleTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { onPinch } from './forms/fingers.ts';

/** The hen is out of the picture, until it is made smaller. */
export class velto_kfw_level732 extends DropLevel {
  layOutNode = node('view');
  chicken = node('chick');
  protected override readonly movers = 2;
  protected override readonly targets = 1;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i !== 3) return;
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
  protected override released(release: Release): void {
    if (release.i !== 3) super.released(release);
  }

  /** She sits down, and something moves. */
  protected override right(): void {
    const [hen] = this.bagArray;
    const { x, y } = this.bagArray[this.last];
    const rock = () => sequence(scaleTo(0.3, 0.9), scaleTo(0.3, 1), scaleTo(0.3, 0.9), scaleTo(0.3, 1));
    this.bagArray[this.last].run(sequence(delay(0.2), rock()));
    hen.run(
      sequence(
        moveTo(0.2, x - 20, y + 100),
        rock(),
        moveByX(0.5, -200),
        call(() =>
          this.chicken.run(
            sequence(
              scaleTo(0.2, 1),
              call(() => this.tickBy(this.inLevel(this.chicken))),
            ),
          ),
        ),
      ),
    );
  }
}
