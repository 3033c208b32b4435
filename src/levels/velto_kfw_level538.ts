import { moveTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, overSides } from './forms/carry.ts';

export class velto_kfw_level538 extends AutoLevel {
  bagArray = nodes('item');
  protected override readonly pause = 1.5;
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    for (const item of this.bagArray) this.setUpTouch(item);
  }

  setUpTouch(item: Node): void {
    const home = item.position;
    carry(this, item, {
      step: overSides,
      moved: () => {
        if (item !== this.bagArray[1] || Math.abs(item.x) < screen.width / 2) return false;
        this.autoSolve();
        return true;
      },
      lifted: (tap) => {
        if (this.isEnd) return;
        if (tap) this.onBtn({ target: item }, 1);
        else item.run(moveTo(0.2, home.x, home.y));
      },
    });
  }
}
