import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level64 extends ClassicCounter {
  answer = 18;
}
