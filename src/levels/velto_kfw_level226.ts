import { node, part } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OneCrossLevel } from './forms/classic.ts';

/** Impossible, but for one character. */
export class velto_kfw_level226 extends OneCrossLevel {
  testNodde = part(velto_kfw_TouchDragger, 'bu');
  actionNode = node('phrase');

  protected override tick(): void {
    if (!this.only1 || this.timer < 0.2 || this.testNodde.getMoveState()) return;
    if (worldBox(this.testNodde.node).touches(worldBox(this.actionNode))) return;
    this.testNodde.stopMove();
    this.testNodde.node.active = false;
    common.addVibrate();
    this.solve();
  }
}
