import { call, delay, jumpBy, moveTo, sequence } from '../engine/actions.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { CoverLevel, within } from './forms/carry.ts';

export class velto_kfw_level511 extends CoverLevel {
  isRuning = false;
  private home: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.home = this.sunNode.position;
  }

  protected override step(item: Node, by: Point): Point {
    return within(-450)(item, by);
  }

  protected override lifted(tap: boolean): void {
    super.lifted(tap);
    this.sunNode.run(sequence(delay(tap ? 0.5 : 0), moveTo(0.2, this.home.x, this.home.y)));
  }

  /** However high it jumps, it comes down hungry. */
  jumpBtn(): void {
    if (this.isEnd || this.isRuning) return;
    this.playBtnSound();
    this.isRuning = true;
    this.mountainNode[0].run(
      sequence(
        jumpBy(0.5, 0, 0, 200),
        call(() => {
          this.isRuning = false;
        }),
      ),
    );
  }
}
