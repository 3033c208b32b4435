import { call, rotateTo, sequence } from '../engine/actions.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { CoverLevel, within } from './forms/carry.ts';

/** The floor can't be reached if something comes up to meet it. */
export class velto_kfw_level510 extends CoverLevel {
  protected override step(item: Node, { x, y }: Point): Point {
    const to = within(-450)(item, { x, y });
    return { x: item.x, y: Math.min(to.y, this.mountainNode[0].y - 150) };
  }

  protected override right(): void {
    this.mountainNode[0].child(0)?.run(
      sequence(
        rotateTo(0.3, 10),
        call(() => this.playRightAction()),
      ),
    );
  }
}
