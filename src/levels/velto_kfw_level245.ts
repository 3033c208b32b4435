import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OneCrossLevel } from './forms/classic.ts';

/** Blue boards hide most of a skirt. */
export class velto_kfw_level245 extends OneCrossLevel {
  btn1 = node('btn1');
  btn2 = node('btn2');
  legs = node('gap');

  override onLoad(): void {
    this.slides(this.btn1, -178, -103);
    this.slides(this.btn2, 123.4, 198.4);
    this.poll(0.3, () => {
      if (!this.only1 || this.btn1.x >= -176 || this.btn2.x <= 196) return;
      this.legs.active = false;
      this.solve();
    });
  }

  private slides(board: Node, least: number, most: number): void {
    board.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (this.only1) board.x = Math.min(most, Math.max(least, board.x + event.delta.x));
    });
  }
}
