import { node } from '../engine/bindings.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, overSides } from './forms/carry.ts';

/** Half over the edge, a square shows three corners. */
export class velto_kfw_level298 extends AutoLevel {
  sunNode = node('shape');
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    const { sunNode } = this;
    carry(this, sunNode, {
      step: overSides,
      // A finger rolls while it taps, and here a tap is the answer.
      slack: 10,
      moved: () => {
        if (Math.abs(sunNode.x) < screen.width / 2) return false;
        this.isFinsh = true;
        return true;
      },
      lifted: (tap) => {
        if (tap) this.onBtn({ target: sunNode }, 2);
      },
    });
  }
}
