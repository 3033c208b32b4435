import { node } from '../engine/bindings.ts';
import { OptionLevel } from './forms/classic.ts';
import { pointLater } from './forms/hand.ts';
import { tutorial } from './forms/level.ts';

export class velto_kfw_level1 extends OptionLevel {
  numNode = node('btn6');
  handNode = node('hand');
  rightId = 6;
  protected override hints = tutorial;

  override onLoad(): void {
    pointLater(this, this.handNode, this.numNode, () => this.only1);
  }

  protected override solve(): void {
    this.numNode.stopAllActions();
    this.handNode.stopAllActions();
    this.handNode.active = false;
    super.solve();
  }
}
