import { CoveredCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level437 extends CoveredCounter {
  protected readonly answer = 7;

  /** Off the screen, past no other card. */
  protected override readonly aside = [-216, 0] as const;
}
