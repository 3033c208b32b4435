import { CoveredCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level471 extends CoveredCounter {
  protected readonly answer = 10;
}
