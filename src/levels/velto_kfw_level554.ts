import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level554 extends CounterLevel {
  protected readonly answer = 0;
}
