import { node } from '../engine/bindings.ts';
import { onLift } from './forms/gestures.ts';
import { TouchLevel } from './forms/touch.ts';

/** Nobody sleeps without air. */
export class velto_kfw_level269 extends TouchLevel {
  pig = node();
  nose = node();
  head1 = node('head1');
  head2 = node('head2');
  head3 = node('head3');
  zzz = node();
  isClick = false;
  clickTime = 0;

  override onLoad(): void {
    this.nose.on('touch-start', () => {
      if (!this.only1) return;
      this.isClick = true;
      this.head2.active = true;
      this.head2.opacity = 0;
    });
    onLift(this.nose, () => {
      this.isClick = false;
      this.clickTime = 0;
      this.head2.active = false;
    });
    this.decoys(this.pig);
  }

  protected override tick(dt: number): void {
    if (!this.only1 || !this.isClick) return;
    this.clickTime += dt;
    this.head2.opacity += 100 * this.clickTime - 150;
    if (this.clickTime < 4) return;
    for (const asleep of [this.head1, this.head2, this.zzz]) asleep.active = false;
    this.head3.active = true;
    this.playRightAction();
  }
}
