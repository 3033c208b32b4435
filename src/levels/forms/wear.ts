import { node } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { AutoLevel } from './auto.ts';

/** A layer that wears off under a finger, a little with every move over it. */
export abstract class WearLevel extends AutoLevel {
  pointNode = node('point');
  /** How far beside the layer a finger still rubs it. */
  radiusNum = 30;
  /** What one move takes off its opacity. */
  protected abstract readonly wear: number;

  /** Where a rub may begin. */
  protected get ground(): Node {
    return this.pointNode;
  }
  /** What a worn layer answers with. */
  protected get subject(): Node {
    return this.pointNode.parent as Node;
  }
  protected get wearable(): boolean {
    return !this.isEnd;
  }

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.ground);
  }

  setUpTouch(ground: Node): void {
    const layer = this.pointNode;
    let path = 0;
    ground.on('touch-start', () => {
      path = 0;
      this.isMoving = this.wearable;
    });
    ground.on('touch-move', ({ location, delta }: TouchEvent) => {
      if (!this.isMoving) return;
      path += Math.hypot(delta.x, delta.y);
      const { x, y } = layer.toLocal(location);
      const reach = (size: number) => size / 2 + this.radiusNum;
      if (path <= 1 || Math.abs(x) >= reach(layer.width) || Math.abs(y) >= reach(layer.height)) return;
      layer.opacity -= this.wear;
      if (layer.opacity || !this.wearable) return;
      this.isMoving = false;
      this.autoSolve();
    });
    const lift = () => {
      this.isMoving = false;
      if (path < 1) this.tapped();
      path = 0;
    };
    ground.on('touch-end', lift);
    ground.on('touch-cancel', lift);
  }

  protected tapped(): void {
    this.onBtn({ target: this.ground }, 2);
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.subject }, 2);
  }
  protected override right(target: Node): void {
    this.tickBy(target, 40, -110);
  }
}
