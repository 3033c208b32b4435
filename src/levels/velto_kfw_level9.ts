import { tutorial } from './forms/level.ts';
import { TapOrderLevel } from './forms/order.ts';

export class velto_kfw_level9 extends TapOrderLevel {
  protected override hints = tutorial;

  override playRightAction(): void {
    this.tickOff({ pause: this.pause, size: 2 });
  }
}
