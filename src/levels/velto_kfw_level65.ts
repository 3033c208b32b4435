import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level65 extends ClassicCounter {
  answer = 0;
}
