import { FindLevel } from './forms/find.ts';

export class velto_kfw_level417 extends FindLevel {
  protected override readonly pause = 1.5;
  protected override readonly beside = { x: 50, y: -60 };
  protected override readonly swells = true;
}
