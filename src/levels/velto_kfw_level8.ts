import { node } from '../engine/bindings.ts';
import { pointAt } from './forms/animations.ts';
import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level8 extends OptionLevel {
  crabNode = node('btn4');
  handNode = node('hand');
  rightId = 4;

  override onLoad(): void {
    this.after(5, () => {
      if (this.only1) pointAt(this.handNode, this.crabNode);
    });
  }

  protected override solve(): void {
    this.handNode.stopAllActions();
    this.handNode.active = false;
    super.solve();
  }
}
