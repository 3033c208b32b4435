import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level576 extends CounterLevel {
  protected readonly answer = 0;
}
