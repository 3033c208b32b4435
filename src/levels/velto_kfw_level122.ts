import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level122 extends ClassicCounter {
  answer = 0;
}
