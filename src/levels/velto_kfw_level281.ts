import { TouchNumber } from './forms/numbers.ts';

export class velto_kfw_level281 extends TouchNumber {
  answer = 14;
}
