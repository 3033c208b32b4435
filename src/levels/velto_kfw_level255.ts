import { moveTo } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { homing } from './forms/drag.ts';

/** Where the name is, he is. */
export class velto_kfw_level255 extends OneCrossLevel {
  testNodde = part(velto_kfw_TouchDragger, 'name');
  actionNode = node('first');
  protected override readonly pause = 1.5;

  override onLoad(): void {
    homing(this, this.testNodde, 0.15, () => this.entered(), 0.3);
  }

  private entered(): boolean {
    const { node } = this.testNodde;
    if (!worldBox(node.children[0]).touches(worldBox(this.actionNode))) return false;
    this.testNodde.stopMove();
    node.run(moveTo(0.3, 15, 138));
    common.addVibrate();
    this.solve();
    return true;
  }
}
