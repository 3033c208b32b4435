import { CoveredCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level472 extends CoveredCounter {
  protected readonly answer = 3;
  protected override readonly aside = [0, 50] as const;
}
