import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level37 extends OptionLevel {
  rightId = 7;
}
