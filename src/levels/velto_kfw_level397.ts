import { FindLevel } from './forms/find.ts';

export class velto_kfw_level397 extends FindLevel {
  protected override readonly pause = 1.5;
}
