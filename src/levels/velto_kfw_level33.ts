import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level33 extends OptionLevel {
  rightId = 6;
}
