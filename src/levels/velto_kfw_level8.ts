import { node } from '../engine/bindings.ts';
import { OptionLevel } from './forms/classic.ts';
import { pointLater } from './forms/hand.ts';

export class velto_kfw_level8 extends OptionLevel {
  crabNode = node('btn4');
  handNode = node('hand');
  rightId = 4;

  override onLoad(): void {
    pointLater(this, this.handNode, this.crabNode, () => this.only1, false);
  }

  protected override solve(): void {
    this.handNode.stopAllActions();
    this.handNode.active = false;
    super.solve();
  }
}
