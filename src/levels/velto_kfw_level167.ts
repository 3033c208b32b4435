import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level167 extends ClassicCounter {
  answer = 11;
}
