import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level659 extends CounterLevel {
  protected readonly answer = 12;
}
