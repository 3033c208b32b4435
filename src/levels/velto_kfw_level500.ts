import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level500 extends CounterLevel {
  protected readonly answer = 10;
}
