import { node, nodes } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { Node } from '../engine/node.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';

/** Tapped in the order of the second line, which hides on the way. */
export class velto_kfw_level570 extends AutoLevel {
  title2 = node();
  item8 = node();
  /** The badges, first to last. */
  numNode = nodes('num');
  countNum = 0;
  protected override readonly rightId = 8;
  protected override readonly crossRides = false;

  override onBtn(event: Answer, id: string | number): void {
    if (this.isEnd) return;
    if (sameData(id, 3)) this.title2.active = false;
    if (sameData(id, this.countNum + 1)) {
      this.createNum(this.countNum);
      this.countNum++;
      this.clickMusic();
      if (this.countNum < this.numNode.length) return;
      this.isFinsh = true;
    }
    super.onBtn(event, id);
  }

  createNum(k: number): void {
    const badge = this.numNode[k];
    if (k === this.numNode.length - 1) badge.position = { x: this.item8.x, y: this.item8.y - 50 };
    badge.active = true;
  }

  protected override right(target: Node = this.item8): void {
    this.tickBy(target, 50, -100);
  }

  override init(): void {
    for (const badge of this.numNode) badge.active = false;
    this.countNum = 0;
    this.title2.active = true;
  }
}
