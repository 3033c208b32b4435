import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** A nine that is turned over. */
export class velto_kfw_level646 extends DropLevel {
  protected override readonly rightId = 2;

  protected override released({ item, i, start, end }: Release): void {
    this.clickMusic();
    if (i === this.last && end.y - start.y >= 40) this.turn(item);
  }

  private turn(digit: Node): void {
    (digit.child(0)?.get(Label) as Label).string = '6';
    this.isFinsh = true;
    this.onBtn({ target: digit }, 2);
  }

  protected override autoSolve(): void {
    this.turn(this.bagArray[this.last]);
  }
  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
}
