import { FindLevel } from './forms/find.ts';

export class velto_kfw_level678 extends FindLevel {
  protected override readonly beside = { x: 25, y: -100 };
  protected override readonly ringFade = 0.1;
  protected override readonly pause = 1.5;
}
