import { ClassicCounter } from './forms/numbers.ts';

/** What counts are the holes in the digits. */
export class velto_kfw_level182 extends ClassicCounter {
  answer = 6;
}
