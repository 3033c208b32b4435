import { call, delay, moveTo, rotateTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { MeetLevel } from './forms/meet.ts';

/** One stroke through the equals sign, and it is true. */
export class velto_kfw_level515 extends MeetLevel {
  content = node();
  protected override readonly pause = 1;

  override onLoad(): void {
    super.onLoad();
    for (const match of this.content.children) this.setUpTouch(match);
  }

  protected override missed(item: Node, home: Point, tap: boolean): void {
    this.onBtn({ target: item }, 1);
    this.after(tap ? 0 : 0.6, () => {
      if (!this.isEnd) item.position = home;
    });
  }

  protected override right(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        spawn(moveTo(0.3, x, y), rotateTo(0.2, 30)),
        delay(0.2),
        call(() => {
          this.playRightAction(this.node, { x: 70, y: -200 });
          common.addVibrate();
        }),
      ),
    );
  }
}
