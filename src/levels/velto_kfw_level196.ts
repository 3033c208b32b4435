import { call, moveTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ClassicLevel } from './forms/classic.ts';
import { homing } from './forms/drag.ts';

/** Water, wire and socket can wait: without rice there is nothing to cook. */
export class velto_kfw_level196 extends ClassicLevel {
  riceCookerNode = node('cooker');
  riceNode = part(velto_kfw_TouchDragger, 'rice');
  wrongNode = node('wrong');
  btn = [node('cooker'), node('wire')];
  btnState = [0, 0];

  override onLoad(): void {
    homing(this, this.riceNode, 0.3, () => this.poured());
  }

  onBtn(_event: unknown, data: string): void {
    const i = Number(data) - 1;
    if (!this.only1 || this.btnState[i]) return;
    const { x, y } = this.btn[i];
    this.btnState[i] = 1;
    this.crossOut(this.wrongNode, {
      at: { x: Math.min(280, Math.max(-280, x)), y },
      silent: true,
      after: () => {
        this.btnState[i] = 0;
      },
    });
  }

  private poured(): boolean {
    const rice = this.riceNode.node;
    if (!parentBox(this.riceCookerNode).holds(parentBox(rice))) return false;
    const { x, y } = this.riceCookerNode;
    this.only1 = false;
    this.riceNode.stopMove();
    rice.run(
      sequence(
        moveTo(0.3, x, y),
        call(() => this.playRightAction()),
      ),
    );
    return true;
  }
}
