import type { Node } from '../engine/node.ts';
import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level323 extends ChoiceLevel {
  protected override right(target?: Node): void {
    this.playRightAction(target, { x: 120, y: -100 });
  }
}
