import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level70 extends ClassicCounter {
  answer = 12;
}
