import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { TouchLevel } from './forms/touch.ts';

/** The simplest way to hide a ring. */
export class velto_kfw_level294 extends TouchLevel {
  boxOpen = node();
  boxClose = node();
  items = [node('rock'), node('candle'), node('calabash')];

  override onLoad(): void {
    for (const item of this.items) {
      const home = item.position;
      const dropped = () => {
        item.run(moveTo(0.3, home.x, home.y));
        this.after(0.2, () => {
          if (this.only1) this.onBtn(item);
        });
      };
      this.follow(item, { dropped });
    }
    let moveY = 0;
    this.boxOpen.on('touch-start', () => {
      moveY = 0;
    });
    this.boxOpen.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      moveY += event.delta.y;
      if (!this.only1 || moveY >= -150) return;
      this.boxOpen.active = false;
      this.boxClose.active = true;
      this.playRightAction();
    });
    this.decoys(this.boxOpen);
  }
}
