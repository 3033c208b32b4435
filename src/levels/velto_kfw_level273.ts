import { moveTo } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { TouchLevel } from './forms/touch.ts';

/** His jaws change sides. */
export class velto_kfw_level273 extends TouchLevel {
  bars = nodes('bar');
  mainBar1 = node('mainBar1');
  mainBar2 = node('mainBar2');
  targetNode1 = node('target1');
  targetNode2 = node('target2');
  protected override readonly pause = 1;
  private readonly targetDis = 80;

  override onLoad(): void {
    const pairs = [
      [this.mainBar1, this.targetNode1],
      [this.mainBar2, this.targetNode2],
    ] as const;
    const there = ([bar, target]: readonly [Node, Node]) => distance(bar, target) < this.targetDis;
    for (const bar of [...this.bars, this.mainBar1, this.mainBar2]) {
      const home = bar.position;
      const pair = pairs.find(([one]) => one === bar);
      const dropped = () => {
        const to = pair && there(pair) ? pair[1] : home;
        bar.run(moveTo(0.3, to.x, to.y));
        if (to === home || !pairs.every(there)) return;
        this.only1 = false;
        this.after(0.7, () => this.playRightAction());
      };
      this.follow(bar, { dropped });
    }
  }
}
