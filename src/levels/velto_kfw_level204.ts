import { call, delay, fadeOut, moveTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OptionLevel } from './forms/classic.ts';
import { homing } from './forms/drag.ts';

/** The bottom of the milk comes with the bottom of the glass. */
export class velto_kfw_level204 extends OptionLevel {
  cupNode = part(velto_kfw_TouchDragger, 'cup2');
  mouthNode = node();
  rightId = 0;

  override onLoad(): void {
    homing(this, this.cupNode, 0.4, () => this.drunk());
  }

  private drunk(): boolean {
    const { node } = this.cupNode;
    if (!worldBox(node).touches(worldBox(this.mouthNode))) return false;
    this.only1 = false;
    this.cupNode.stopMove();
    node.run(
      sequence(
        moveTo(0.4, 9, -298),
        delay(0.4),
        fadeOut(1),
        call(() => this.playRightAction()),
      ),
    );
    return true;
  }
}
