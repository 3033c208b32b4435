import { node } from '../engine/bindings.ts';
import { Rect } from '../engine/geometry.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { DragLevel } from './forms/drag.ts';

/** Where Cupid's arrow points at the words that mean the player. */
const WINDOW = new Rect(-335, 320, 155, 365);

export class velto_kfw_level116 extends DragLevel {
  angelNode = node();
  youNode = node();
  protected override readonly period = 0;

  protected right(): boolean {
    return WINDOW.has(this.angelNode);
  }

  override showRedCircle(): void {
    if (this.redCircleNode) this.redCircleNode.position = this.youNode.position;
    super.showRedCircle();
  }

  onLeftBtn(): void {
    this.nudge(-5);
  }
  onRightBtn(): void {
    this.nudge(5);
  }

  private nudge(by: number): void {
    if (!this.only1) return;
    this.playBtnSound();
    const { angelNode } = this;
    if (angelNode.x * Math.sign(by) <= common.screenWidth / 2) angelNode.x += by;
  }
}
