import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level503 extends CounterLevel {
  protected readonly answer = 5;
}
