import { ClassicCounter } from './forms/numbers.ts';

/** Bent as it looks, it is all straight strings: the count begins with the answer. */
export class velto_kfw_level168 extends ClassicCounter {
  answer = 0;
}
