import { call, moveBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { TouchLevel } from './forms/touch.ts';

/** Two pulls, as with any old lamp. */
export class velto_kfw_level279 extends TouchLevel {
  bulbOn = node();
  bulbOff = node();
  moveY = 0;
  /** Pulls done so far. */
  animTimes = 0;
  private readonly targetAnimTimes = 2;

  override onLoad(): void {
    const eachDis = (this.bulbOff.y - this.bulbOn.y) / this.targetAnimTimes;
    this.bulbOn.on('touch-start', () => {
      if (this.only1) this.isClicked = true;
    });
    this.bulbOn.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (!this.isClicked) return;
      this.moveY += event.delta.y;
      if (this.moveY < -50) this.pull(eachDis);
    });
    onLift(this.bulbOn, () => {
      this.isClicked = false;
    });
  }

  private pull(by: number): void {
    this.only1 = false;
    this.isClicked = false;
    this.moveY = 0;
    this.bulbOn.run(
      sequence(
        moveBy(0.3, 0, by),
        call(() => this.pulled()),
      ),
    );
  }

  private pulled(): void {
    if (++this.animTimes < this.targetAnimTimes) {
      this.only1 = true;
      return;
    }
    this.bulbOn.active = false;
    this.bulbOff.active = true;
    this.playRightAction();
  }
}
