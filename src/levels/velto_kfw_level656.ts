import { CoveredCounter } from './forms/covered.ts';

export class velto_kfw_level656 extends CoveredCounter {
  protected readonly answer = 8;
}
