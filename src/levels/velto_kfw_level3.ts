import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level3 extends OptionLevel {
  rightId = 4;
}
