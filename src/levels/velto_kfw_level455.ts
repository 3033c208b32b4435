import { node } from '../engine/bindings.ts';
import { touched } from './forms/gestures.ts';
import { PenaltyLevel } from './sets/penalty.ts';

/** A keeper who sees nothing saves nothing, unless he is shot at. */
export class velto_kfw_level455 extends PenaltyLevel {
  eyes = node();
  protected override readonly needsFlag = true;
  private covered = () => false;

  protected override get blind(): boolean {
    return this.covered();
  }

  override onLoad(): void {
    super.onLoad();
    this.covered = touched(this.eyes);
    this.eyes.on('touch-end', () => this.clickMusic());
  }

  protected judge(side: number): void {
    this.isFinsh = this.blind && side !== 1;
    this.onBtn({ target: this.ball }, 2);
  }
}
