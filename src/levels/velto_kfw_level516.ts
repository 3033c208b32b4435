import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { velto_kfw_level517 } from './velto_kfw_level517.ts';

export class velto_kfw_level516 extends velto_kfw_level517 {
  item2 = node('item2');

  protected override missed(item: Node, home: Point, tap: boolean): void {
    super.missed(item, home, tap);
    if (tap) this.onBtn({ target: this.item2 }, 2);
  }
}
