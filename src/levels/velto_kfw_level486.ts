import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Two of the shapes share a frame. */
export class velto_kfw_level486 extends DropLevel {
  finshNum = 3;
  private readonly frames = [3, 4, 3];
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly grow = 0;
  protected override readonly reach = [1 / 8, 1 / 2] as const;
  private readonly placed = new Set<number>();
  protected override readonly targets = 3;

  protected override movable(i: number): boolean {
    return i < 3 && !this.placed.has(i);
  }

  override setUpTouch(item: Node, i: number): void {
    if (i < 3) super.setUpTouch(item, i);
  }

  protected override released({ item, i, tap, path, hits: [frame] }: Release): void {
    const fits = frame === this.frames[i];
    if (fits) this.settle(i);
    else {
      if (tap || frame !== undefined) this.onBtn({ target: item }, 2);
      this.sendHome(i, frame === undefined ? 0 : path, () => this.slideHome(i));
    }
    this.clickMusic();
  }

  private settle(i: number): void {
    this.placed.add(i);
    this.bagArray[i].off('touch-start');
    this.initPos[i] = this.initPos[this.frames[i]];
    this.slideHome(i);
    this.finshNum--;
    if (!this.finshNum) this.after(0.2, () => super.autoSolve());
  }

  protected override autoSolve(): void {
    for (const i of [0, 1, 2]) if (!this.placed.has(i)) this.settle(i);
  }
}
