import { call, delay, fadeTo, moveBy, rotateBy, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';
import { onStroke, swellWith } from './forms/gestures.ts';

/** One finger holds the bottle, another twists the cap. */
export class velto_kfw_level742 extends DropLevel {
  bubble = node('foam');
  /** The bottle is held. */
  isStart = false;

  override setUpTouch(item: Node, i: number): void {
    const [, bottle] = this.bagArray;
    swellWith(item, [bottle], () => !this.isEnd);
    if (i === 1) item.on('touch-start', () => this.hold(true));
    onStroke(item, ({ x }) => {
      if (this.isEnd) return;
      this.clickMusic();
      if (i === 1) this.hold(false);
      else if (i === 0 && Math.abs(x) > 40 && this.isStart) this.autoSolve();
    });
  }

  private hold(on: boolean): void {
    this.isStart = on;
  }

  protected override right(): void {
    this.bagArray[0].run(spawn(moveBy(0.2, 100, 0), rotateBy(0.2, 120)));
    const fizz = [255, 150, 255, 150, 255].map((opacity) => fadeTo(0.15, opacity));
    this.bubble.run(
      sequence(
        delay(0.2),
        ...fizz,
        call(() => this.tickBy(this.bagArray[1])),
      ),
    );
  }
}
