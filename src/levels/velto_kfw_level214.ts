import { OneCrossLevel } from './forms/classic.ts';

export class velto_kfw_level214 extends OneCrossLevel {
  protected override readonly rightId = 9;
}
