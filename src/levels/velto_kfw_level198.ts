import { call, fadeOut, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OptionLevel } from './forms/classic.ts';

/** Without its dot the character for ice is the one for water. */
export class velto_kfw_level198 extends OptionLevel {
  titleNode = node('frame');
  waterNode = part(velto_kfw_TouchDragger, 'water');
  /** None of the buttons is. */
  rightId = 0;

  override onLoad(): void {
    this.poll(0.1, () => {
      const piece = this.waterNode.node;
      if (!this.only1 || this.waterNode.getMoveState()) return;
      if (parentBox(this.titleNode).holds(parentBox(piece))) return;
      this.only1 = false;
      piece.run(
        sequence(
          fadeOut(0.3),
          call(() => this.playRightAction()),
        ),
      );
    });
  }
}
