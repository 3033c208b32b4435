import { node } from '../engine/bindings.ts';
import { pointAt, pulse } from './forms/animations.ts';
import { OptionLevel } from './forms/classic.ts';
import { tutorial } from './forms/level.ts';

export class velto_kfw_level1 extends OptionLevel {
  numNode = node('btn6');
  handNode = node('hand');
  rightId = 6;
  protected override hints = tutorial;

  override onLoad(): void {
    this.after(5, () => {
      if (!this.only1) return;
      pulse(this.numNode);
      pointAt(this.handNode, this.numNode);
    });
  }

  protected override solve(): void {
    this.numNode.stopAllActions();
    this.handNode.stopAllActions();
    this.handNode.active = false;
    super.solve();
  }
}
