import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level124 extends ClassicCounter {
  answer = 5;
}
