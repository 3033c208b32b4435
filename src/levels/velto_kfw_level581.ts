import { FindLevel } from './forms/find.ts';

export class velto_kfw_level581 extends FindLevel {
  protected override readonly pause = 1.5;
  protected override readonly beside = { x: 25, y: -100 };
  protected override readonly ringFade = 0.2;
}
