import { scaleTo } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Every snowball makes the one in the hand bigger. */
export class velto_kfw_level672 extends DropLevel {
  finshNum = 0;

  protected override released(release: Release): void {
    const { item, i, path, hits } = release;
    const [target] = hits;
    if (target === this.last) this.deliver(i);
    if (this.isFinsh || (target !== undefined && target !== this.last)) {
      this.onBtn({ target: item }, 0);
      this.sendHome(i, path);
    } else this.slideHome(i);
    this.clickMusic();
  }

  private deliver(i: number): void {
    const ball = this.bagArray[this.last].child(0) as Node;
    this.bagArray[i].active = false;
    this.finshNum++;
    if (this.finshNum === 1) {
      ball.active = true;
      return;
    }
    this.isFinsh = this.finshNum >= 5;
    ball.run(scaleTo(0.2, 1 + 0.2 * this.finshNum));
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
}
