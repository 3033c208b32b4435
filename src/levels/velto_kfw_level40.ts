import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { ClassicLevel } from './forms/classic.ts';
import { touched } from './forms/gestures.ts';

const degrees = (from: Point, to: Point) => (Math.atan2(to.x - from.x, to.y - from.y) * 180) / Math.PI;

/** Turned upside down, a 3 makes an 8 of the 3 beside it. */
export class velto_kfw_level40 extends ClassicLevel {
  numNode = node();
  startPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { numNode } = this;
    const held = touched(numNode);
    const follow = ({ location }: TouchEvent) => {
      this.startPos = this.node.toLocal(location);
    };
    numNode.on('touch-start', follow);
    numNode.on('touch-move', follow);
    this.poll(0.1, () => {
      if (!this.only1) return;
      if (held()) numNode.rotation = (degrees(numNode, this.startPos) + 360) % 360;
      else if (Math.abs(numNode.rotation - 180) < 10) {
        numNode.rotation = 180;
        this.solve();
      }
    });
  }
}
