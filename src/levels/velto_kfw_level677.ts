import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** How far a pin goes up and down, and its spring with it. */
const [LOW, HIGH] = [-42.3, 42.7];

/** Picking the lock leads nowhere: the key lies under the mat. */
export class velto_kfw_level677 extends DropLevel {
  dorSpriteFrame: Look = 'own/door-open';
  protected override readonly targets = 1;

  private pin(i: number): boolean {
    return i > 1 && i < this.last;
  }
  protected override step(i: number, { x, y }: Point): Point {
    return { x: this.pin(i) ? 0 : x, y: i === 1 ? 0 : y };
  }
  protected override allowed(i: number, to: Point): boolean {
    return this.pin(i) ? to.y >= LOW && to.y <= HIGH : super.allowed(i, to);
  }

  protected override moved(item: Node, i: number): void {
    if (!this.pin(i)) return;
    const spring = item.parent?.child(0) as Node;
    spring.height = 107 * (1 - (item.y - LOW) / (HIGH - LOW));
  }

  protected override released({ item, i, hits }: Release): void {
    if (i === 0 && hits.length) {
      this.isFinsh = true;
      item.active = false;
      this.relook(this.bagArray[this.last], this.dorSpriteFrame);
      this.onBtn({ target: item }, i);
    }
    this.clickMusic();
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
}
