import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level99 extends ClassicCounter {
  answer = 11;
}
