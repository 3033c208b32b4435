import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level62 extends ClassicCounter {
  answer = 15;
}
