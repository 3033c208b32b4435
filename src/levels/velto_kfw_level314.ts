import { call, fadeIn, fadeOut, moveTo, scaleTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import { distance, type Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { AutoLevel } from './forms/auto.ts';
import { onLift } from './forms/gestures.ts';

/** The prize lies under the coating of a bottle cap; the cap's back is no help. */
export class velto_kfw_level314 extends AutoLevel {
  mask = node('lid');
  bottleCap = node();
  itemArrayNode = nodes('item');
  isRuning = false;
  protected override readonly rightId = 9;
  protected override readonly needsFlag = false;
  private scratched = 0;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.bottleCap);
  }

  setUpTouch(cap: Node): void {
    let path = 0;
    cap.on('touch-start', () => {
      if (!this.isEnd) this.isMoving = true;
    });
    cap.on('touch-move', ({ location, delta }: TouchEvent) => {
      if (!this.isMoving || this.isEnd) return;
      path += Math.hypot(delta.x, delta.y);
      if (path <= 1) return;
      // Long strokes wear the coating down faster and faster.
      this.scratched += path;
      if (this.scratched > 10_000) this.autoSolve();
      else this.addCircle(this.mask.toLocal(location));
    });
    onLift(cap, () => {
      this.isMoving = false;
      if (path < 1) this.scaleBtn({}, 0);
      path = 0;
    });
  }

  addCircle(at: Point): void {
    for (const flake of this.mask.children) if (distance(flake.position, at) < 64) flake.active = false;
  }

  scaleBtn(_event: unknown, mode: string | number): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.playBtnSound();
    const back = this.itemArrayNode[1];
    const cap = this.bottleCap;
    const done = call(() => {
      this.isRuning = false;
    });
    if (sameData(mode, 1)) {
      const close = call(() => cap.run(sequence(scaleTo(0.2, 1), done)));
      back.run(sequence(moveTo(0.2, -10, -50), close, fadeOut(0.1)));
    } else {
      const open = call(() => back.run(sequence(fadeIn(0.1), moveTo(0.2, -10, -225), done)));
      cap.run(sequence(scaleTo(0.2, 0), open));
    }
  }

  protected override autoSolve(): void {
    this.mask.active = false;
    this.onBtn({}, 9);
  }
}
