import { moveTo } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OneCrossLevel } from './forms/classic.ts';

/** Laid over each other upside down, two triangles cut off six small ones. */
export class velto_kfw_level227 extends OneCrossLevel {
  btn1 = part(velto_kfw_TouchDragger, 'btn1');
  btn2 = part(velto_kfw_TouchDragger, 'btn2');
  actionNode = node();

  protected override tick(): void {
    if (!this.only1 || this.timer < 0.2 || this.btn1.getMoveState() || this.btn2.getMoveState()) return;
    if (!worldBox(this.btn1.node).holds(worldBox(this.actionNode))) return;
    const { x, y } = this.btn2.node;
    for (const one of [this.btn1, this.btn2]) one.stopMove();
    this.btn1.node.run(moveTo(0.3, x, y + 35));
    common.addVibrate();
    this.solve();
  }
}
