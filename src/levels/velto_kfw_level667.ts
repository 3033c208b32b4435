import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { SpotsLevel } from './forms/find.ts';
import { onLift } from './forms/gestures.ts';

export class velto_kfw_level667 extends SpotsLevel {
  redCircle = node();
  protected override readonly all = 9;

  override onLoad(): void {
    super.onLoad();
    onLift(this.pic, () => this.clickMusic());
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.redCircle }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target, { x: 20, y: -100 });
  }
}
