import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level615 extends CounterLevel {
  protected readonly answer = 0;
}
