import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { MeetLevel, onScreen } from './forms/carry.ts';

export class velto_kfw_level341 extends MeetLevel {
  protected override readonly pause = 1;
  protected override readonly step = onScreen;

  protected override missed(item: Node, home: Point, tap: boolean): void {
    if (tap) this.onBtn({ target: item }, 2);
    else item.position = home;
  }
  protected override right(): void {
    this.eggOpenAniamtion();
  }
  eggOpenAniamtion(): void {
    const { x, y } = this.mountainNode;
    const tick = call(() => this.tickBy(this.mountainNode, 25, -50));
    this.sunNode.run(sequence(moveTo(0.3, x, y + 50), delay(0.2), tick));
  }
}
