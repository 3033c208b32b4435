import { WearLevel } from './forms/rub.ts';

/** A point can be rubbed out. */
export class velto_kfw_level490 extends WearLevel {
  override radiusNum = Number.POSITIVE_INFINITY;
  protected readonly wear = 3;

  protected override tapped(): void {}
  protected override right(): void {
    this.tickBy({ x: 0, y: 0 }, 240, -210);
  }
}
