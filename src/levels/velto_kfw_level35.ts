import { TapOrderLevel } from './forms/order.ts';

export class velto_kfw_level35 extends TapOrderLevel {}
