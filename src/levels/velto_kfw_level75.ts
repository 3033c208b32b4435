import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { BeneathLevel } from './forms/drag.ts';

export class velto_kfw_level75 extends BeneathLevel {
  btnNode = nodes('num');

  protected get covers(): Node[] {
    return this.btnNode.slice(0, 6);
  }
}
