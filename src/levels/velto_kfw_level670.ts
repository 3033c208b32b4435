import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { onContact } from './forms/contact.ts';
import { TrialLevel } from './forms/drop.ts';

/** A cat that leaves the screen on the right comes back on the left, as another one. */
export class velto_kfw_level670 extends TrialLevel {
  finshNum = 0;
  protected override readonly rightId = 2;
  protected override readonly raise = false;
  protected override readonly crossRides = true;
  protected override readonly movers = 2;

  override onLoad(): void {
    const [cat, copy, ...foods] = this.bagArray;
    copy.position = { x: cat.x - screen.width, y: cat.y };
    super.onLoad();
    for (const food of foods) onContact(food, ({ node }) => this.fed(food, node));
  }

  protected override step(_i: number, { x }: Point): Point {
    return { x, y: 0 };
  }
  protected override allowed(): boolean {
    return true;
  }

  protected override moved(): void {
    const [cat, copy] = this.bagArray;
    const side = screen.width / 2;
    if (cat.active && cat.x + cat.width / 4 > side) {
      cat.active = false;
      this.isMoving = false;
      copy.active = true;
      copy.x = -side;
    }
    copy.x = Math.max(copy.x, -side);
  }

  protected override released(): void {
    this.clickMusic();
  }

  private fed(food: Node, eater: Node): void {
    this.clickMusic();
    if (eater === this.bagArray[1]) {
      food.active = false;
      this.finshNum++;
      if (this.finshNum < 2) return;
      this.isFinsh = true;
    }
    this.onBtn({ target: eater }, 2);
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.bagArray[1] }, 2);
  }

  protected override right(eater: Node = this.node): void {
    this.tickBy(eater, 25, -150);
  }

  override init(): void {
    super.init();
    this.finshNum = 0;
    this.isMoving = false;
    for (const item of this.bagArray) item.scale = 1;
  }
}
