import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import type { Node } from '../engine/node.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ClassicLevel } from './forms/classic.ts';

/** Each thing belongs on its shadow; what misses it slides home. */
export class velto_kfw_level117 extends ClassicLevel {
  bottleNode = node();
  bottleShapeNode = node();
  snailNode = node();
  snailshapeNode = node();
  bottleCapNode = node();
  bottleCapShapeNode = node();
  private missing = 3;

  override onLoad(): void {
    const { x, y } = this.bottleShapeNode;
    this.fit(this.bottleNode, this.bottleShapeNode);
    this.fit(this.snailNode, this.snailshapeNode);
    this.fit(this.bottleCapNode, this.bottleCapShapeNode, { x, y: y + 137 });
  }

  private fit(item: Node, shape: Node, place = shape.position): void {
    const home = item.position;
    const dragger = item.get(velto_kfw_TouchDragger);
    let moved = false;
    item.on('touch-start', () => {
      if (!dragger?.canMove) return;
      item.stopAllActions();
      moved = true;
    });
    this.poll(0.1, () => {
      if (!moved || dragger?.getMoveState()) return;
      moved = false;
      const fits = parentBox(item).touches(parentBox(shape));
      const { x, y } = fits ? place : home;
      item.run(moveTo(0.2, x, y));
      if (!fits) return;
      dragger?.stopMove();
      this.missing--;
      if (!this.missing) this.solve();
    });
  }
}
