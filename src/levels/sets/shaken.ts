// Shaken, one thing shows what it is.

import { node } from '../../engine/bindings.ts';
import { onWag } from '../forms/gestures.ts';
import { PostureLevel } from '../forms/posture.ts';

export abstract class ShakenOption extends PostureLevel {
  /** What was shaken, and what comes of it. */
  btn3 = node('btn3');
  btn6 = node('btn6');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;

  override onLoad(): void {
    super.onLoad();
    onWag(
      this.btn3,
      () => this.solve(),
      () => this.only1,
    );
  }

  protected override solve(): void {
    this.btn3.active = false;
    this.btn6.active = true;
    super.solve();
  }
}
