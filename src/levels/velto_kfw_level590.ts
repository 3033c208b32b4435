import { call, delay, fadeIn, fadeTo, jumpBy, moveBy, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** Whoever pushes the sun off the screen brings the night, and the cat. */
export class velto_kfw_level590 extends DropLevel {
  blackBg = node();
  snail = node();
  cat = node();
  moon = node();
  /** The snail crawls to the left. */
  isRuning = false;
  protected override readonly rightId = 2;
  protected override readonly movers = ALL;

  protected override step(_i: number, { x }: Point): Point {
    return { x, y: 0 };
  }
  protected override allowed(): boolean {
    return true;
  }

  protected override tick(): void {
    if (this.isEnd) return;
    const { snail } = this;
    const side = screen.width / 2;
    snail.x += this.isRuning ? -0.5 : 0.5;
    if (Math.abs(snail.x) < side) return;
    this.isRuning = snail.x > 0;
    (snail.child(0) as Node).scaleX = this.isRuning ? 1 : -1;
  }

  protected override moved(item: Node): void {
    if (Math.abs(item.x) + item.width / 2 < screen.width / 2) return;
    const { cat } = this;
    this.isMoving = false;
    item.active = false;
    this.blackBg.run(fadeTo(0.3, 150));
    this.moon.run(spawn(fadeIn(0.3), moveBy(0.3, 400, 0)));
    cat.opacity = 0;
    cat.active = true;
    cat.run(
      sequence(
        delay(0.3),
        spawn(jumpBy(0.3, 40, -10, 60), fadeIn(0.1)),
        call(() => {
          this.clickMusic();
          this.autoSolve();
        }),
      ),
    );
  }

  protected override released({ item, i, tap }: Release): void {
    if (tap) this.onBtn({ target: item }, i);
    else this.clickMusic();
  }

  protected override right(cat: Node = this.cat): void {
    this.tickBy(cat, 25, -150);
  }
}
