import { OneCrossLevel } from './forms/classic.ts';

export class velto_kfw_level253 extends OneCrossLevel {
  protected override readonly rightId = 5;
  protected override readonly pause = 1.5;
}
