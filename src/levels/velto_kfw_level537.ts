import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';

export class velto_kfw_level537 extends AutoLevel {
  protected override readonly needsFlag = false;

  protected override right(target: Node = this.node): void {
    this.tickBy(target, 25, -150);
  }
}
