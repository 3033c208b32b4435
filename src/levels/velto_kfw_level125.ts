import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level125 extends ClassicCounter {
  answer = 1;
}
