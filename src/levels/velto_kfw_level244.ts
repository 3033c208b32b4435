import { call, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import type { Node } from '../engine/node.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { Clamped, homing } from './forms/drag.ts';

/** A bar over two legs is pi. */
export class velto_kfw_level244 extends OneCrossLevel {
  sticks = [1, 2, 3].map((i) => node(`btn${i}`));

  override onLoad(): void {
    const drag = new Clamped(
      this.sticks,
      () => this.only1,
      (event) => this.onBtn(event, '1'),
    );
    const [bar, leg] = this.sticks;
    for (const stick of this.sticks) {
      const dragger = { node: stick, getMoveState: () => drag.isMoving };
      homing(this, dragger, 0.2, () => stick === bar && this.crossed(bar, leg), 0.3);
    }
  }

  private crossed(bar: Node, leg: Node): boolean {
    if (!worldBox(bar.children[0]).touches(worldBox(leg.children[0]))) return false;
    if (bar.y >= 30) return true;
    this.only1 = false;
    bar.run(
      sequence(
        moveTo(0.2, -23, 18.2),
        call(() => this.playRightAction()),
      ),
    );
    return true;
  }
}
