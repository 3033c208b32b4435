import { node } from '../engine/bindings.ts';
import { onSpread } from './forms/fingers.ts';
import { TouchNumber } from './forms/numbers.ts';

export class velto_kfw_level277 extends TouchNumber {
  rock = node();
  answer = 17;
  /** The rock has its full size. */
  isCompleted = false;

  override onLoad(): void {
    onSpread(
      this.rock,
      1,
      () => this.only1 && !this.isCompleted,
      (scale) => {
        this.isCompleted = scale >= 1;
      },
    );
  }
}
