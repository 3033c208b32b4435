import { sameData } from '../engine/button.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OptionLevel } from './forms/classic.ts';

/** One ear is like the other: the ring goes to the one that was tapped. */
export class velto_kfw_level94 extends OptionLevel {
  rightId = 9;

  override onBtn(event: TouchEvent, data: string): void {
    if (this.only1 && sameData(data, this.rightId)) {
      this.rightNode.position = event.target.position;
      (this.redCircleNode as Node).position = event.target.position;
    }
    super.onBtn(event, data);
  }
}
