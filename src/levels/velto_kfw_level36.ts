import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level36 extends OptionLevel {
  rightId = 5;
}
