import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level67 extends ClassicCounter {
  answer = 4;
}
