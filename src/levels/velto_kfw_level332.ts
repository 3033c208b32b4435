import type { Node } from '../engine/node.ts';
import { WearLevel } from './forms/rub.ts';

export class velto_kfw_level332 extends WearLevel {
  protected readonly wear = 5;

  protected override get ground(): Node {
    return this.pointNode.parent as Node;
  }
}
