import { FindLevel } from './forms/find.ts';

export class velto_kfw_level399 extends FindLevel {
  protected override readonly pause = 1.5;
  protected override readonly beside = { x: 130, y: -200 };
}
