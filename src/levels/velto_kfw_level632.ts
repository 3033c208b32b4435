import type { Node } from '../engine/node.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** A hundred presses, unless two noughts get lost. */
export class velto_kfw_level632 extends DropLevel {
  finshNum = 0;
  protected override readonly movers = ALL;

  protected override released({ item, i }: Release): void {
    if (this.lies(item, { ...this.mountainPos[i], pos: this.initPos[i].pos })) {
      this.clickMusic();
      this.slideHome(i);
      return;
    }
    item.active = false;
    this.isFinsh = true;
  }

  clickBtn({ target }: { target: Node }): void {
    if (this.isEnd) return;
    this.clickMusic();
    this.finshNum++;
    if (this.finshNum >= 100) this.isFinsh = true;
    if (this.isFinsh) this.onBtn({ target }, 0);
  }

  protected override right(target: Node = this.bagArray[0]): void {
    this.tickBy(target);
  }
}
