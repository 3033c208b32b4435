import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { PushOutLevel } from './sets/away.ts';

export class velto_kfw_level375 extends PushOutLevel {
  bagArray = [...[1, 2, 3, 4].map((i) => node(`item${i}`)), node('bagLabel')];
  protected override readonly tickAt = { x: 178, y: 279 };

  protected dropped(item: Node, _i: number, tap: boolean): void {
    if (tap) this.onBtn({ target: item }, 1);
    else this.clickMusic();
  }
}
