import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level197 extends OptionLevel {
  rightId = 9;
}
