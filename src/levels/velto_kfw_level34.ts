import { node } from '../engine/bindings.ts';
import { ClassicLevel } from './forms/classic.ts';
import { FREE, onLoose } from './forms/drag.ts';
import { touched } from './forms/gestures.ts';

/** Whoever can't cross a road may have it taken away. */
export class velto_kfw_level34 extends ClassicLevel {
  grandmaNode = node();
  roadNode = node();
  canMove = true;

  override onLoad(): void {
    const { roadNode } = this;
    const held = touched(roadNode);
    onLoose(roadNode, { x: FREE, y: [-130, 10] }, () => this.canMove);
    this.poll(0.1, () => {
      if (!this.only1 || held() || roadNode.x >= this.grandmaNode.x - 140) return;
      this.canMove = false;
      this.solve();
    });
  }
}
