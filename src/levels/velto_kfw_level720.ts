import { RankLevel } from './forms/order.ts';

/** Four of them, in any order. */
export class velto_kfw_level720 extends RankLevel {
  protected judge(): boolean {
    return this.clickArray.length === 4 && this.clickArray.every((rank) => rank < 4);
  }
}
