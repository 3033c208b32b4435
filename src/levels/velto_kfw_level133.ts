import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level133 extends ClassicCounter {
  answer = 20;
}
