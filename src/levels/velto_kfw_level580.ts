import type { Node } from '../engine/node.ts';
import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level580 extends ChoiceLevel {
  protected override readonly pause = 1;

  protected override right(target?: Node): void {
    this.playRightAction(target, { x: 25, y: -100 });
  }
}
