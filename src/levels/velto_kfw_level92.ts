import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level92 extends OptionLevel {
  rightId = 9;
}
