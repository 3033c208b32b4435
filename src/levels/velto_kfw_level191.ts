import { node, part } from '../engine/bindings.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ClassicLevel } from './forms/classic.ts';
import { fillUp } from './forms/fill.ts';
import { tutorial } from './forms/level.ts';

/** Two swans that face each other make a heart with their necks. */
export class velto_kfw_level191 extends ClassicLevel {
  star2 = node();
  swan1Node = part(velto_kfw_TouchDragger, 'swan1');
  swan2Node = part(velto_kfw_TouchDragger, 'swan2');
  protected override hints = tutorial;
  protected override readonly pause = 1.5;

  override onLoad(): void {
    this.poll(0.1, () => {
      const [left, right] = [this.swan1Node.node, this.swan2Node.node];
      const gap = right.x - left.x;
      if (!this.only1 || this.swan1Node.getMoveState() || this.swan2Node.getMoveState()) return;
      if (gap < 120 || gap > 160 || Math.abs(left.y - right.y) > 20) return;
      this.only1 = false;
      this.swan1Node.stopMove();
      this.swan2Node.stopMove();
      this.star2.position = { x: (left.x + right.x) / 2, y: (left.y + right.y) / 2 + 70 };
      this.star2.active = true;
      this.after(0.5, () => fillUp(this.star2, () => this.playRightAction()));
    });
  }
}
