import { nodes } from '../engine/bindings.ts';
import { random } from '../engine/clock.ts';
import type { Node } from '../engine/node.ts';
import { BeneathLevel } from './forms/drag.ts';

/** An apple of another kind lies under one of the six, under another one each time. */
export class velto_kfw_level15 extends BeneathLevel {
  appleNode = nodes('apple');
  posIndex = Math.floor(random() * 6);

  protected get covers(): Node[] {
    return this.appleNode.slice(0, 6);
  }

  override onLoad(): void {
    super.onLoad();
    const { x, y } = this.appleNode[this.posIndex];
    this.appleNode[6].position = { x, y };
    this.rightNode.position = { x: x + 30, y: y - 70 };
  }
}
