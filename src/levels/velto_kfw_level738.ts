import { call, moveTo, rotateTo, sequence, spawn } from '../engine/actions.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level738 extends DropLevel {
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly targets = 1;

  protected override released({ item, i, path, hits }: Release): void {
    this.clickMusic();
    if (i === this.last - 1 && hits.length) this.isFinsh = true;
    if (i !== this.last) this.onBtn({ target: item }, 0);
    this.after(path > 1 ? 0.5 : 0, () => {
      if (!this.isFinsh) this.jumpHome(i);
    });
  }

  protected override right(): void {
    const { x, y } = this.bagArray[this.last];
    this.bagArray[this.last - 1].run(
      sequence(
        spawn(moveTo(0.1, x, y), rotateTo(0.1, 90)),
        call(() => this.playRightAction(this.node, { x: 234, y: -201 })),
      ),
    );
  }
}
