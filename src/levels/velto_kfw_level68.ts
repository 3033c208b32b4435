import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level68 extends ClassicCounter {
  answer = 4;
}
