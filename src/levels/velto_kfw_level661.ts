import { moveTo } from '../engine/actions.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Both noughts change sides. */
export class velto_kfw_level661 extends DropLevel {
  finshArr = [0, 0];
  protected override readonly targets = 2;
  protected override readonly tickAt = { x: 143, y: -171 };
  private readonly placed = new Set<number>();

  protected override movable(i: number): boolean {
    return i < 2 && !this.placed.has(i);
  }

  protected override released({ item, i, hits: [slot] }: Release): void {
    this.clickMusic();
    if (i > 1 || this.placed.has(i) || slot === undefined || this.finshArr[slot - 2]) return;
    this.finshArr[slot - 2] = 1;
    this.placed.add(i);
    const { x, y } = this.initPos[slot].pos;
    this.mountainPos[i].pos = { x, y };
    item.run(moveTo(0.1, x, y));
    if (!this.finshArr.includes(0)) this.autoSolve();
  }
}
