import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level617 extends CounterLevel {
  protected readonly answer = 4;
}
