import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level126 extends ClassicCounter {
  answer = 2;
}
