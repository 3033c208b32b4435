import { node } from '../engine/bindings.ts';
import { itemBox } from '../engine/boxes.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';

export class velto_kfw_level300 extends AutoLevel {
  duckMouth = node();
  duck = node();

  override onLoad(): void {
    super.onLoad();
    const home = this.duckMouth.position;
    let back = false;
    carry(this, this.duckMouth, {
      moved: () => {
        back = itemBox(this.duck).has(this.duckMouth);
        if (back) return false;
        this.isFinsh = true;
        this.duckMouth.active = false;
        return true;
      },
      lifted: () => {
        if (back) this.duckMouth.position = home;
        back = false;
        this.onBtn({ target: this.duck }, 2);
      },
    });
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.duckMouth.active = false;
    this.onBtn({ target: this.duck }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target);
  }
}
