import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { TouchLevel } from './forms/touch.ts';

/** A white cloud and a round yellow sun make a fried egg. */
export class velto_kfw_level272 extends TouchLevel {
  items = ['night', 'star1', 'star2', 'star3', 'moon', 'house', 'cloud', 'sun', 'face'].map((name) => node(name));
  cloud = node();
  house = node();
  sun = node();
  face = node();
  protected override readonly crossRides = false;
  private readonly targetDis = 150;

  override onLoad(): void {
    for (const item of this.items) {
      const dropped = (path: number) => {
        if (path < 5) this.onBtn(item);
        const near = (a: Node, b: Node) => distance(a, b) <= this.targetDis;
        if (distance(this.cloud, this.sun) >= this.targetDis) return;
        if (!near(this.sun, this.face) && !near(this.cloud, this.house)) this.fry();
      };
      this.follow(item, { dropped, raise: false, centred: true });
    }
  }

  private fry(): void {
    const { x, y } = this.cloud;
    this.only1 = false;
    this.sun.run(moveTo(0.5, x + 10, y));
    this.after(1, () => {
      this.rightNode.position = { x: x + 75, y: y - this.sun.height - 20 };
      this.playRightAction();
    });
  }
}
