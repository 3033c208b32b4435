import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level436 extends CounterLevel {
  protected readonly answer = 14;
}
