import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level502 extends CounterLevel {
  protected readonly answer = 9;
}
