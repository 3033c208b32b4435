import { call, moveBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { handOver } from './forms/drag.ts';
import { touched } from './forms/gestures.ts';

/** Held open, the clip lets go. */
export class velto_kfw_level233 extends OneCrossLevel {
  btn1 = node('btn1');
  btn2 = node('btn2');
  protected override readonly pause = 1.5;
  private held = () => false;
  /** Seconds on the clip, over all presses. */
  private time = 0;

  override onLoad(): void {
    this.held = touched(this.btn1);
  }

  protected override tick(dt: number): void {
    if (!this.only1 || !this.held()) return;
    this.time += dt;
    if (this.time <= 1) return;
    this.only1 = false;
    this.playBtnSound();
    handOver(this.btn1, this.node);
    this.btn2.run(
      sequence(
        moveBy(0.4, 0, -150),
        call(() => this.playRightAction()),
      ),
    );
  }
}
