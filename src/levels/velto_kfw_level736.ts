import { call, moveTo, sequence } from '../engine/actions.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** A pencil that stands is a one. */
export class velto_kfw_level736 extends DropLevel {
  protected override readonly targets = 1;

  protected override released({ i, hits }: Release): void {
    if (i === 0 && hits.length) this.autoSolve();
    else {
      this.clickMusic();
      this.slideHome(i);
    }
  }

  /** It comes to stand before the three. */
  protected override right(): void {
    const { x, y } = this.bagArray[this.last];
    this.bagArray[0].run(
      sequence(
        moveTo(0.1, x, y),
        call(() => this.tickBy({ x, y }, 40, -120)),
      ),
    );
  }
}
