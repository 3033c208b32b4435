import { ClassicKeypad } from './forms/numbers.ts';

export class velto_kfw_level63 extends ClassicKeypad {
  answer = 10000;
}
