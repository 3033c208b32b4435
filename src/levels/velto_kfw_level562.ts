import { call, fadeTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { ALL, DropLevel } from './forms/drop.ts';

export class velto_kfw_level562 extends DropLevel {
  balckBg = node('blackBg');
  eye = node();
  /** The lamp blinks. */
  isRuning = false;
  private pace = 0;
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly raise = false;
  protected override readonly recordFollows = false;
  protected override readonly movers = ALL;
  protected override readonly targets = 0;

  protected override allowed(i: number, to: Point): boolean {
    return super.allowed(i, { x: 0, y: to.y });
  }

  /** A swift push leaves a little early. */
  protected override step(_i: number, by: Point): Point {
    this.pace = by.x;
    return by;
  }
  protected override moved(item: Node): void {
    if (Math.abs(item.x + this.pace) + item.width / 2 < screen.width / 2) return;
    item.active = false;
    this.isMoving = false;
    this.autoSolve();
  }

  switchBtn(): void {
    const light = this.bagArray[0].child(0) as Node;
    if (this.isRuning || this.isEnd) return;
    this.clickMusic();
    this.isRuning = true;
    light.active = false;
    this.after(0.2, () => {
      light.active = true;
      this.isRuning = false;
    });
  }

  protected override right(): void {
    this.balckBg.width = screen.width;
    this.eye.active = false;
    this.balckBg.run(
      sequence(
        fadeTo(0.5, 204),
        call(() => this.playRightAction()),
      ),
    );
  }
}
