import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level123 extends ClassicCounter {
  answer = 11;
}
