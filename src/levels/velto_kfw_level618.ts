import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level618 extends CounterLevel {
  protected readonly answer = 12;
}
