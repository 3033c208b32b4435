import type { Node } from '../engine/node.ts';
import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level321 extends ChoiceLevel {
  protected override right(target?: Node): void {
    this.playRightAction(target);
  }
}
