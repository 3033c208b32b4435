import { CoveredCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level577 extends CoveredCounter {
  protected readonly answer = 8;
}
