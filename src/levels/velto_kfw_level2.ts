import { OptionLevel } from './forms/classic.ts';
import { tutorial } from './forms/level.ts';

export class velto_kfw_level2 extends OptionLevel {
  rightId = 4;
  protected override hints = tutorial;
}
