import { OneCrossLevel } from './forms/classic.ts';

export class velto_kfw_level252 extends OneCrossLevel {
  protected override readonly rightId = 5;
}
