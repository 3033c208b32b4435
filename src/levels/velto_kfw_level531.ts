import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level531 extends CounterLevel {
  protected readonly answer = 9;
}
