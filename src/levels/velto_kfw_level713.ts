import type { Node } from '../engine/node.ts';
import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level713 extends ChoiceLevel {
  protected override right(): void {
    this.playBtnSound();
    this.playRightAction(this.node, { x: -76, y: -462 });
  }
  protected override wrong(target?: Node): void {
    this.playWrongAction(this.node, target?.position);
  }
}
