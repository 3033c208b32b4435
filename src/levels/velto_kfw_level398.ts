import { FindLevel } from './forms/find.ts';

export class velto_kfw_level398 extends FindLevel {
  protected override readonly pause = 1.5;
}
