import { RankLevel } from './forms/order.ts';

export class velto_kfw_level719 extends RankLevel {
  protected override readonly tickAt = { x: 80, y: -475 };

  /** From the biggest to the smallest; what comes after the fifth doesn't matter. */
  protected judge(): boolean {
    return this.clickArray.slice(0, 5).join() === '0,1,2,3,4';
  }
}
