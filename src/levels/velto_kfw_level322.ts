import { moveTo, place, repeatForever, scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { AutoLevel } from './forms/auto.ts';

/** It flies round and round; the flower only looks like the way to catch it. */
export class velto_kfw_level322 extends AutoLevel {
  circleNode = node('item1');
  rectangleNode = node('item2');
  protected override readonly needsFlag = false;
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.circleNode);
    const { width } = this.rectangleNode;
    const half = screen.width / 2;
    this.rectangleNode.run(
      repeatForever(moveTo(2, -half - width, 500), place(half + width, -100), moveTo(1, 121, 118)),
    );
    this.rectangleNode.run(repeatForever(scaleTo(0.2, 1.2), scaleTo(0.2, 1)));
  }

  setUpTouch(net: Node): void {
    let path = 0;
    net.on('touch-start', () => {
      if (!this.isEnd) this.isMoving = true;
    });
    net.on('touch-move', ({ delta }: TouchEvent) => {
      if (!this.isMoving) return;
      path += Math.hypot(delta.x, delta.y);
      const [x, y] = [net.x + delta.x, net.y + delta.y];
      if (Math.abs(x) > screen.width / 2 || Math.abs(y) > screen.height / 2) return;
      net.x = x;
      const unit = screen.height / 1334;
      if (y >= -400 * unit && y <= 350 * unit) net.y = y;
    });
    const lift = () => {
      this.isMoving = false;
      if (path > 1) this.onBtn({ target: net }, 1);
      path = 0;
    };
    net.on('touch-end', lift);
    net.on('touch-cancel', lift);
  }

  protected override right(target: Node = this.rectangleNode): void {
    this.rectangleNode.stopAllActions();
    this.playRightAction(target);
  }
}
