import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level141 extends OptionLevel {
  rightId = 6;
}
