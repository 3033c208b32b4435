import { node } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { DragLevel } from './forms/drag.ts';

/** The words of the sign belong into its ring. */
export class velto_kfw_level13 extends DragLevel {
  textNode = node('textBtn');
  ring = node('redCircle');

  protected right(): boolean {
    return distance(this.textNode, this.ring) < 70;
  }

  protected override solve(): void {
    this.only1 = false;
    this.textNode.position = this.ring.position;
    this.playRightAction();
  }
}
