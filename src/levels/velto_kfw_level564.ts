import { nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import { ALL, DropLevel } from './forms/drop.ts';

/** Two windows with blinds to pull; the second difference lies behind them. */
export class velto_kfw_level564 extends DropLevel {
  redCircleArray = nodes('redCircle');
  finshArr = [0, 0];
  protected override readonly rightId = 2;
  protected override readonly raise = false;
  protected override readonly movers = ALL;
  protected override readonly tickAt = { x: 150, y: -270 };

  protected override step(_i: number, { y }: Point): Point {
    return { x: 0, y };
  }
  protected override allowed(): boolean {
    return true;
  }
  protected override released(): void {
    this.clickMusic();
  }

  redCircleBtn(_event: unknown, data: string): void {
    const n = Number(data);
    this.clickMusic();
    if (this.finshArr[n - 1]) return;
    this.finshArr[n - 1] = 1;
    for (const ring of this.redCircleArray.slice(2 * n - 2, 2 * n)) ring.opacity = 255;
    if (this.finshArr.every(Boolean)) this.autoSolve();
  }
}
