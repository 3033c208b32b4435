import type { Collider } from '../../engine/colliders.ts';
import type { Point } from '../../engine/geometry.ts';
import { guideType } from './define/GameDefine.ts';
import { Needle } from './Needle.ts';
import { Slot } from './Slot.ts';

const ENOUGH = 10;
const SPEED = 10;

/** A pin that stands beside an open pipe and shuts it once it is pushed in. It can be drawn back. */
export class Bolt extends Needle {
  /** Which way and how far it goes. */
  stroke: Point = { x: 0, y: 0 };
  private home: Point = { x: 0, y: 0 };
  private pushed = 0;
  private isIn = false;

  override onLoad(): void {
    super.onLoad();
    this.home = this.node.position;
    this.node.on('touch-start', () => {
      this.pushed = 0;
    });
  }

  private get target(): Point {
    const { home, stroke, isIn } = this;
    return isIn ? { x: home.x + stroke.x, y: home.y + stroke.y } : home;
  }

  override get slides(): boolean {
    const { node, target } = this;
    return node.x !== target.x || node.y !== target.y;
  }

  /** A short push is enough: the rest it goes by itself. */
  protected override follow(at: Point, before: Point): void {
    const { stroke } = this;
    this.pushed += Math.sign(stroke.x) * (at.x - before.x) + Math.sign(stroke.y) * (at.y - before.y);
    const isIn = this.pushed > 0;
    if (Math.abs(this.pushed) < ENOUGH || this.isIn === isIn) return;
    this.isIn = isIn;
    if (this.curGuideType !== guideType.in) return;
    if (isIn) this.onGuideStepFinish(this.curGuideTag);
    else this.onGuideEnd();
  }

  override update(): void {
    if (!this.slides) return;
    const { node, target } = this;
    for (const axis of ['x', 'y'] as const) {
      const left = target[axis] - node[axis];
      node[axis] += Math.sign(left) * Math.min(SPEED, Math.abs(left));
    }
  }

  override onMeet(other: Collider): void {
    const slot = other.node.get(Slot);
    if (slot) slot.isOpen = true;
  }
  override onStay(): void {}
  override onPart(other: Collider): void {
    const slot = other.node.get(Slot);
    if (slot) slot.isOpen = false;
  }
}
