import { node } from '../engine/bindings.ts';
import { screen } from '../engine/screen.ts';
import { DragLevel } from './forms/drag.ts';

/** A square with one end off the screen is a rectangle. */
export class velto_kfw_level14 extends DragLevel {
  squareNode = node('btn2');

  protected right(): boolean {
    const { x, y, width } = this.squareNode;
    const out = Math.max(Math.abs(x) - screen.width / 2, Math.abs(y) - screen.height / 2);
    return out + width / 2 > width * 0.2;
  }
}
