import { part } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import { distance } from '../engine/geometry.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OptionLevel } from './forms/classic.ts';

/** The hair of the first one is a wig. */
export class velto_kfw_level189 extends OptionLevel {
  hairNode = part(velto_kfw_TouchDragger, 'img1-1');
  rightId = 1;
  private home = { x: 0, y: 0 };

  override onLoad(): void {
    this.home = this.hairNode.node.position;
  }

  /** Nobody is told apart while the wig sits. */
  override onBtn(event: TouchEvent, data: string): void {
    const bald = distance(this.hairNode.node, this.home) > 90;
    if (sameData(data, this.rightId) && !bald) this.miss(0);
    else super.onBtn(event, data);
  }
}
