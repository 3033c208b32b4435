import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level127 extends ClassicCounter {
  answer = 28;
}
