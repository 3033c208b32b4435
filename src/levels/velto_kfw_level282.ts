import { TouchNumber } from './forms/numbers.ts';

export class velto_kfw_level282 extends TouchNumber {
  answer = 7;
}
