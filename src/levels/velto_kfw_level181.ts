import { ClassicCounter } from './forms/numbers.ts';

/** A fruit is worth the strokes of its name. */
export class velto_kfw_level181 extends ClassicCounter {
  answer = 19;
}
