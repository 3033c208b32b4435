import { ClassicKeypad } from './forms/numbers.ts';

export class velto_kfw_level121 extends ClassicKeypad {
  answer = 42;
}
