import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level533 extends CounterLevel {
  protected readonly answer = 20;
}
