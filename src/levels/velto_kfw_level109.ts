import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level109 extends OptionLevel {
  rightId = 9;
}
