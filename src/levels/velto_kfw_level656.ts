import { CoveredCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level656 extends CoveredCounter {
  protected readonly answer = 8;
}
