import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level441 extends CounterLevel {
  protected readonly answer = 15;
}
