import { hide, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { DragLevel } from './forms/drag.ts';

/** All things go into the box, the question too. */
export class velto_kfw_level45 extends DragLevel {
  boxNode = node();
  itemNode: Node[] = [];
  btnState: number[] = [];

  protected right(): boolean {
    return this.itemNode.every((item) => !item.active);
  }

  protected override look(): void {
    super.look();
    const box = this.boxNode;
    this.itemNode.forEach((item, i) => {
      const [dx, dy] = [Math.abs(item.x - box.x), item.y - box.y];
      if (this.btnState[i] || item.get(velto_kfw_TouchDragger)?.getMoveState()) return;
      if (dx >= 130 || dy <= -40 || dy >= 120) return;
      this.btnState[i] = 1;
      item.run(sequence(spawn(rotateBy(0.5, 360), scaleTo(0.5, 0.01)), hide()));
    });
  }
}
