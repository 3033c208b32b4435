import { CoveredCounter } from './forms/covered.ts';

export class velto_kfw_level577 extends CoveredCounter {
  protected readonly answer = 8;
}
