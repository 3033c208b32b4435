import { CoveredCounter } from './forms/covered.ts';

export class velto_kfw_level471 extends CoveredCounter {
  protected readonly answer = 10;
}
