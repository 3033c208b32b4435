import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level147 extends OptionLevel {
  rightId = 6;
}
