import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level187 extends OptionLevel {
  rightId = 4;
}
