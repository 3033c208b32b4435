import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { AutoLevel } from './forms/auto.ts';
import { onLift } from './forms/gestures.ts';

/** One die shows a six too many; the pencil rubs it out. */
export class velto_kfw_level302 extends AutoLevel {
  maskNode = node('mask');
  pointNode = node('point');
  private rubbed = 0;
  protected override readonly tickAt = { x: 40, y: -360 };

  override onLoad(): void {
    super.onLoad();
    const area = this.maskNode.parent as Node;
    let path = 0;
    area.on('touch-start', () => {
      if (!this.isEnd) this.isMoving = true;
      path = 0;
    });
    area.on('touch-move', ({ location, delta }: TouchEvent) => {
      if (!this.isMoving) return;
      const step = Math.hypot(delta.x, delta.y);
      path += step;
      if (path > 1) this.rub(area.toLocal(location), step);
    });
    onLift(area, () => {
      this.isMoving = false;
      if (path < 1) this.onBtn({ target: area }, 2);
      path = 0;
    });
  }

  private rub(at: Point, step: number): void {
    const { pointNode } = this;
    const reach = (size: number) => size / 2 + 15;
    const over =
      Math.abs(at.x - pointNode.x) < reach(pointNode.width) && Math.abs(at.y - pointNode.y) < reach(pointNode.height);
    if (!over) return;
    this.rubbed += step;
    this.pointNode.opacity = 255 * (1 - this.rubbed / 100);
    if (this.rubbed > 100) this.autoSolve();
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.maskNode.active = false;
    this.onBtn({ target: this.maskNode.parent as Node }, 2);
  }
}
