import { node } from '../engine/bindings.ts';
import { Rect } from '../engine/geometry.ts';
import { DragLevel } from './forms/drag.ts';

/** The wheel always stops at the same field, so the rule has to change. */
export class velto_kfw_level118 extends DragLevel {
  dragNode = node();
  luckDialNode = node('luck');
  protected override hints = [];
  /** Seconds of the running spin. */
  private spun = 0;
  is_begin = false;
  /** The word lies in the gap of the rule. */
  trueAnswer = false;
  rightAmount = 0;

  protected right(): boolean {
    return new Rect(98, 190, 172, 223).has(this.dragNode);
  }

  /** Nothing shows it yet: the next spin tells. */
  protected override solve(): void {
    this.only1 = false;
    this.trueAnswer = true;
  }

  onBtn(): void {
    this.spun = 0;
    this.is_begin = true;
  }

  protected override tick(dt: number): void {
    if (!this.is_begin) return;
    this.spun += dt;
    if (this.spun <= 3) {
      this.luckDialNode.rotation += 600 * dt * (this.spun < 1 ? 0.5 + this.spun : 1 + this.spun);
      return;
    }
    this.is_begin = false;
    this.luckDialNode.rotation = 360;
    if (!this.trueAnswer) this.playFlaseaction();
    else if (!this.rightAmount++) this.playRightAction();
  }

  playFlaseaction(): void {
    this.crossOut(this.wrongNode);
  }
}
