import { repeatForever, rotateTo } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ClassicLevel } from './forms/classic.ts';
import { tutorial } from './forms/level.ts';

/** Under a mountain only one thing helps: taking it away. */
export class velto_kfw_level188 extends ClassicLevel {
  dragNode = part(velto_kfw_TouchDragger, 'drag');
  text = nodes();
  animation1 = node();
  animation2 = node();
  all = node();
  protected override hints = tutorial;

  override onLoad(): void {
    this.animation1.run(repeatForever(rotateTo(0.3, 6), rotateTo(0.3, -6)));
  }

  protected override tick(): void {
    const { x, y } = this.dragNode.node;
    if (!this.only1 || this.dragNode.getMoveState()) return;
    if (x >= -268 && x <= 152 && y >= -135 && y <= 76) return;
    this.only1 = false;
    this.dragNode.stopMove();
    for (const one of [...this.text, this.dragNode.node, this.animation1]) one.active = false;
    this.all.active = true;
    this.animation2.active = true;
    this.after(0.5, () => this.playRightAction());
  }
}
