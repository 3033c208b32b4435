import { ListedOrderLevel } from './forms/order.ts';

export class velto_kfw_level150 extends ListedOrderLevel {
  protected override readonly answer = [1, 2, 3];
}
