import { call, fadeIn, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { OptionLevel } from './forms/classic.ts';

/** Everything is measured from the word for us in the question. */
export class velto_kfw_level6 extends OptionLevel {
  lineNode = nodes('line');
  usNode = node('us');
  rightId = 6;

  override onLoad(): void {
    const us = this.usNode.position;
    const [ring, ...arrows] = this.lineNode;
    ring.position = us;
    arrows.forEach((arrow, i) => {
      const { x, y } = this.wrongNode[i];
      arrow.position = { x: (us.x + x) / 2, y: (us.y + y) / 2 };
      arrow.rotation = (Math.atan2(us.y - y, x - us.x) * 180) / Math.PI;
      arrow.width = distance(us, { x, y }) - 90;
    });
  }

  override playRightAction(): void {
    const reveal = (i: number) => {
      const line = this.lineNode[i];
      if (!line) return this.notifyGameSuccess2();
      line.active = true;
      line.run(
        sequence(
          fadeIn(0.3),
          call(() => reveal(i + 1)),
        ),
      );
    };
    this.tickOff({ pause: this.pause, after: () => reveal(0) });
  }
}
