import { ClassicCounter } from './forms/numbers.ts';

/** Not all the money lies open: one note is below the OK button. */
export class velto_kfw_level165 extends ClassicCounter {
  answer = 25;
}
