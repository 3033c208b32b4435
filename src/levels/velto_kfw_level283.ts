import { TouchNumber } from './forms/numbers.ts';

export class velto_kfw_level283 extends TouchNumber {
  answer = 1024;
}
