import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { TouchLevel } from './forms/touch.ts';

/** One stroke makes a 4 of a plus. */
export class velto_kfw_level285 extends TouchLevel {
  touchNodeWrong = node('equals');
  rightSpots = [node('plus1'), node('plus2')];
  strokes = [node('stroke1'), node('stroke2')];

  override onLoad(): void {
    for (const spot of [this.touchNodeWrong, ...this.rightSpots]) {
      let path = 0;
      spot.on('touch-start', () => {
        if (this.only1) this.isClicked = true;
        path = 0;
      });
      spot.on('touch-move', (event: TouchEvent) => {
        event.stopPropagation();
        if (!this.only1 || !this.isClicked) return;
        path += Math.abs(event.delta.x) + Math.abs(event.delta.y);
        if (path < 50) return;
        path = 0;
        this.isClicked = false;
        this.draw(spot);
      });
      // A wrong stroke is crossed out once more as it ends.
      spot.on('touch-end', () => {
        if (this.only1 && path < 5) this.onBtn(this.node);
      });
    }
  }

  private draw(spot: Node): void {
    const stroke = this.strokes[this.rightSpots.indexOf(spot)];
    if (!stroke) {
      this.onBtn(this.node);
      return;
    }
    stroke.active = true;
    this.playRightAction();
  }
}
