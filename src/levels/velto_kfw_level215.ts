import { OneCrossLevel } from './forms/classic.ts';

export class velto_kfw_level215 extends OneCrossLevel {
  protected override readonly rightId = 2;
  protected override pause = 1.5;
}
