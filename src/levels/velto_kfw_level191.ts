import { node } from '../engine/bindings.ts';
import { DragLevel, lies } from './forms/drag.ts';
import { tutorial } from './forms/level.ts';
import { fillUp } from './sets/fill.ts';

/** Two swans that face each other make a heart with their necks. */
export class velto_kfw_level191 extends DragLevel {
  star2 = node();
  swan1Node = node('swan1');
  swan2Node = node('swan2');
  protected override hints = tutorial;
  protected override readonly pause = 1.5;

  protected right(): boolean {
    return lies(this.swan2Node, this.swan1Node, [120, 160], [-20, 20]);
  }

  protected override solve(): void {
    const [left, right] = [this.swan1Node, this.swan2Node];
    this.only1 = false;
    this.star2.position = { x: (left.x + right.x) / 2, y: (left.y + right.y) / 2 + 70 };
    this.star2.active = true;
    this.after(0.5, () => fillUp(this.star2, () => this.playRightAction()));
  }
}
