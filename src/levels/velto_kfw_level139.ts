import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level139 extends OptionLevel {
  rightId = 8;
}
