import { call, moveTo, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { onLift } from './forms/gestures.ts';

/** Somebody has to hold the hand that he keeps before his mouth. */
export class velto_kfw_level743 extends DropLevel {
  /** The hand is held. */
  isStart = false;
  protected override readonly raise = false;
  protected override readonly targets = 1;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i !== 1) return;
    const hold = (on: boolean) => {
      if (this.isEnd) return;
      this.isStart = on;
      const shut = this.bagArray[this.last].child(0);
      if (shut) shut.active = !on;
    };
    item.on('touch-start', () => hold(true));
    onLift(item, () => hold(false));
  }

  protected override released({ item, i, hits }: Release): void {
    if (!hits.length) {
      this.clickMusic();
      this.slideHome(i);
      return;
    }
    this.isFinsh = i === 0 && this.isStart;
    this.onBtn({ target: item }, i);
    this.after(0.5, () => {
      if (!this.isFinsh) this.jumpHome(i);
    });
  }

  protected override right(): void {
    const baby = this.bagArray[this.last];
    this.bagArray[0].run(
      sequence(
        spawn(moveTo(1, baby.x, baby.y - 50), scaleTo(1, 0), rotateBy(1, 720)),
        call(() => this.tickBy(baby)),
      ),
    );
  }
}
