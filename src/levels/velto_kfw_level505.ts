import { CoveredCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level505 extends CoveredCounter {
  protected readonly answer = 2;
  protected override readonly aside = [280, 0] as const;
}
