import { ClassicCounter } from './forms/numbers.ts';

/** The numbers go round like the shell of a snail. */
export class velto_kfw_level184 extends ClassicCounter {
  answer = 9;
}
