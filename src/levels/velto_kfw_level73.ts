import { OptionLevel } from './forms/classic.ts';

export class velto_kfw_level73 extends OptionLevel {
  rightId = 8;
}
