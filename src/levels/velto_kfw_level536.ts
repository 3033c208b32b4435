import { moveTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, meets, within } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';

/** The cover is good to eat; what it hides isn't. */
export class velto_kfw_level536 extends AutoLevel {
  bagArray = nodes('item');
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    const [hidden, cover] = this.bagArray;
    const home = cover.position;
    swellWith(cover, [hidden, cover], () => !this.isEnd);
    carry(this, cover, {
      step: within(),
      moved: () => {
        if (meets(cover, hidden, 0.5)) return false;
        this.autoSolve();
        return true;
      },
      lifted: (tap) => {
        if (this.isEnd) return;
        if (tap) this.onBtn({ target: hidden }, 1);
        cover.run(moveTo(0.2, home.x, home.y));
      },
    });
  }

  protected override autoSolve(): void {
    const [hidden, cover] = this.bagArray;
    this.isFinsh = true;
    cover.active = false;
    this.onBtn({ target: hidden }, 2);
  }

  protected override right(target: Node = this.bagArray[0]): void {
    this.tickBy(target, 25, -150);
  }
}
