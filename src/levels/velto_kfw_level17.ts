import { call, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { OptionLevel } from './forms/classic.ts';
import { FREE, lies, onLoose, onStill } from './forms/drag.ts';

/** Nothing here is food by itself: a scoop and a cone are. */
export class velto_kfw_level17 extends OptionLevel {
  rightId = 0;
  btnNode = nodes('btn');
  posNode = node();

  override onLoad(): void {
    const [scoop, cone] = this.btnNode;
    const live = () => this.only1;
    onLoose(cone, { x: FREE, y: [-410, 350] }, live);
    onStill(cone, (event) => {
      if (!this.btnState[1]) this.wrongNode[1].position = cone.position;
      this.onBtn(event, '2');
    });
    this.poll(0.1, () => {
      if (!this.only1 || !lies(cone, scoop, [-20, 20], [-128, -88])) return;
      this.only1 = false;
      const { x, y } = this.posNode;
      cone.run(
        sequence(
          moveTo(0.5, x, y),
          call(() => this.playRightAction()),
        ),
      );
    });
  }
}
