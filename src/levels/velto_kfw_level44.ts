import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level44 extends ClassicCounter {
  answer = 3;
}
