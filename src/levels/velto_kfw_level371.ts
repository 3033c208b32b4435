import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level371 extends ChoiceLevel {
  item4 = node();

  protected override autoSolve(): void {
    this.onBtn({ target: this.item4 }, 2);
  }
  protected override right(target: Node): void {
    this.tickBy(target, 100, -50);
  }
}
