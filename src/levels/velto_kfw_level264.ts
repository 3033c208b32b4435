import { node } from '../engine/bindings.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level264 extends TouchLevel {
  sun = node();
  bird = node();
  elephane = node('elephant');
  tree = node();
  girraff = node('giraffe');

  override onLoad(): void {
    for (const low of [this.bird, this.elephane, this.tree, this.girraff]) {
      low.on('touch-start', () => this.onBtn(low));
    }
    this.sun.on('touch-end', () => {
      if (this.only1) this.playRightAction();
    });
  }
}
