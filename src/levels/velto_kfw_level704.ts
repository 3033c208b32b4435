import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level704 extends CounterLevel {
  protected readonly answer = 15;
}
