import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { SpotsLevel } from './forms/find.ts';

export class velto_kfw_level667 extends SpotsLevel {
  redCircle = node();
  protected override readonly all = 9;

  override onLoad(): void {
    super.onLoad();
    this.pic.on('touch-end', () => this.clickMusic());
    this.pic.on('touch-cancel', () => this.clickMusic());
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.redCircle }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target, { x: 20, y: -100 });
  }
}
