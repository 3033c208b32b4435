import { ListedOrderLevel } from './forms/order.ts';

export class velto_kfw_level151 extends ListedOrderLevel {
  protected override readonly answer = [4, 6, 5, 2, 3, 1];
}
