// Levels where the player shakes an item to turn it into another.

import { node } from '../../engine/bindings.ts';
import { onShake } from '../forms/gestures.ts';
import { OptionLevel } from '../forms/options.ts';

export abstract class ShakenOption extends OptionLevel {
  rightId = 0;
  /** The player must shake this item, which then turns into `btn6`. */
  btn3 = node('btn3');
  btn6 = node('btn6');

  override onLoad(): void {
    onShake(
      this.btn3,
      () => this.solve(),
      () => this.only1,
    );
  }

  override solve(): void {
    this.btn3.active = false;
    this.btn6.active = true;
    super.solve();
  }
}
