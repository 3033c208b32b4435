import { nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { PushOutLevel } from './sets/away.ts';

export class velto_kfw_level379 extends PushOutLevel {
  bagArray = nodes('item');
  private readonly homes: Point[] = [];
  protected override readonly tickAt = { x: 220, y: -200 };

  protected override step(item: Node, i: number, by: Point): Point {
    return i === 2 || i === 3 ? item.position : super.step(item, i, by);
  }
  override setUpTouch(item: Node, i: number): void {
    this.homes.push(item.position);
    super.setUpTouch(item, i);
  }
  protected dropped(item: Node, i: number, tap: boolean): void {
    if (i === this.last && !tap) {
      this.clickMusic();
      return;
    }
    this.onBtn({ target: item }, i);
    this.after(0.5, () => {
      if (i < 2) item.position = this.homes[i];
    });
  }
}
