import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level88 extends OptionLevel {
  rightId = 2;
}
