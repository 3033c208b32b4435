import { call, moveBy, repeat, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { showBy } from './forms/posture.ts';

/** Shaken, a cola is a fountain. */
export class velto_kfw_level745 extends DropLevel {
  openNode = node('fountain');
  /** The bottle was shaken. */
  isShake = false;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'SHAKE', 0.2, () => {
      this.isShake = true;
    });
  }

  protected override movable(i: number): boolean {
    return i !== 0 && i !== this.last;
  }

  protected override released(release: Release): void {
    const { i, start, end } = release;
    if (i !== 0) super.released(release);
    else if (this.isShake && end.x - start.x > 20) this.autoSolve();
    else this.clickMusic();
  }

  protected override right(): void {
    const [cap, , , , bottle] = this.bagArray;
    cap.run(spawn(moveBy(0.3, 300, 200), rotateBy(0.3, 360)));
    bottle.run(
      sequence(
        repeat(2, scaleTo(0.2, 1.2), scaleTo(0.2, 1)),
        call(() => {
          this.openNode.active = true;
          this.tickBy(bottle);
        }),
      ),
    );
  }
}
