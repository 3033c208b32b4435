import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level66 extends ClassicCounter {
  answer = 9;
}
