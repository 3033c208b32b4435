import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level440 extends CounterLevel {
  protected readonly answer = 6;
}
