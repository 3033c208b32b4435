import { OneCrossLevel } from './forms/classic.ts';

export class velto_kfw_level216 extends OneCrossLevel {
  protected override readonly rightId = 5;
}
