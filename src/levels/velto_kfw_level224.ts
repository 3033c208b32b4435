import { moveTo, scaleTo, spawn } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ConfirmLevel } from './forms/classic.ts';

/** A 6 that is raised makes a power. */
export class velto_kfw_level224 extends ConfirmLevel {
  btnNode1 = part(velto_kfw_TouchDragger, 'btn1');
  /** Upper right of the 2. */
  actionNode = node('frame2');
  private home = { x: 0, y: 0 };

  override onLoad(): void {
    this.home = this.btnNode1.node.position;
  }

  protected right(): boolean {
    return distance(this.btnNode1.node, this.actionNode) < 65;
  }

  protected override solve(): void {
    const { x, y } = this.actionNode;
    this.btnNode1.stopMove();
    this.btnNode1.node.run(spawn(moveTo(0.2, x, y - 15), scaleTo(0.2, 0.6)));
    super.solve();
  }

  override init(): void {
    super.init();
    this.btnNode1.node.run(moveTo(0.2, this.home.x, this.home.y));
  }
}
