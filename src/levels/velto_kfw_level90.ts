import { ClassicKeypad } from './forms/numbers.ts';

export class velto_kfw_level90 extends ClassicKeypad {
  answer = 24;
}
