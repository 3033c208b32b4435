import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level137 extends OptionLevel {
  rightId = 9;
}
