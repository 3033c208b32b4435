import type { Point } from '../engine/geometry.ts';
import { PullLevel } from './forms/fingers.ts';

export class velto_kfw_level431 extends PullLevel {
  protected readonly way = [100, 0] as const;
  protected readonly beside = [0, -180] as const;

  protected pulls({ x, y }: Point): boolean {
    return x > y;
  }
}
