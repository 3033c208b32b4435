import type { Point } from '../engine/geometry.ts';
import { PullLevel } from './forms/fingers.ts';

export class velto_kfw_level446 extends PullLevel {
  protected readonly way = [0, -100] as const;
  protected readonly beside = [150, -80] as const;

  protected pulls({ x, y }: Point): boolean {
    return y > x;
  }
}
