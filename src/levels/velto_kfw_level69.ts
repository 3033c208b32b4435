import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level69 extends ClassicCounter {
  answer = 20;
}
