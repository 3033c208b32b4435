import { node } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import { clone } from '../engine/clone.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { levelNumber } from './forms/host.ts';

/** The last number of the order is the number of the level, up in the title. */
export class velto_kfw_level491 extends AutoLevel {
  item8 = node('item8');
  numNode = node('num');
  numBox = node('numBox');
  countNum = 0;
  protected override readonly rightId = 8;
  protected override readonly crossRides = false;
  protected override readonly tickAt = { x: 25, y: -50 };

  /** The title settles after the level has loaded. */
  protected override tick(): void {
    const number = levelNumber(this.node);
    if (number) this.item8.position = number;
  }

  override onBtn(event: { target?: Node }, data: string | number): void {
    if (this.isEnd) return;
    if (!sameData(data, this.countNum + 1)) {
      super.onBtn(event, this.isFinsh ? data : 0);
      return;
    }
    this.createNum(event.target);
    this.countNum++;
    this.clickMusic();
    if (this.countNum < 8) return;
    this.isFinsh = true;
    super.onBtn(event, 8);
  }

  createNum(tapped: Node = this.item8): void {
    const badge = this.numBox.addChild(clone(this.numNode));
    badge.position = { x: tapped.x, y: tapped.y - 62 };
    badge.active = true;
    const label = badge.seek('turn')?.get(Label);
    if (label) label.string = String(this.countNum + 1);
  }

  override init(): void {
    for (const badge of [...this.numBox.children]) badge.destroy();
    this.countNum = 0;
  }
}
