import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level532 extends CounterLevel {
  protected readonly answer = 16;
}
