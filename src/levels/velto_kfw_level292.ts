import { call, delay, ease, moveBy, moveTo, place, repeatForever, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { easeInOut } from '../engine/curves.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { TouchLevel } from './forms/touch.ts';

/** It means what it says. */
export class velto_kfw_level292 extends TouchLevel {
  slideBar = node();
  arrowBtn = node('knob');
  whiteBar = node();
  protected override readonly crossRides = false;
  moveX = 0;
  private home = { x: 0, y: 0 };

  override onLoad(): void {
    const { slideBar, arrowBtn } = this;
    let path = 0;
    this.home = arrowBtn.position;
    this.shine();

    const start = () => {
      if (!this.only1) return;
      this.isClicked = true;
      this.moveX = 0;
      path = 0;
    };
    const way = ({ delta }: TouchEvent) => {
      this.moveX += delta.x;
      path += Math.abs(delta.x) + Math.abs(delta.y);
    };
    arrowBtn.on('touch-start', start);
    slideBar.on('touch-start', start);

    arrowBtn.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (!this.only1 || !this.isClicked) return;
      way(event);
      this.slide(event.delta.x);
    });
    onLift(arrowBtn, () => {
      if (!this.only1 || !this.isClicked) return;
      this.isClicked = false;
      if (path < 5 || this.moveX > 5) this.onBtn(arrowBtn);
      if (path >= 5 && this.moveX > 0) this.slideBack();
    });

    slideBar.on('touch-move', (event: TouchEvent) => {
      if (!this.only1 || !this.isClicked) return;
      way(event);
      if (path <= 200 || this.moveX < -150) return;
      this.isClicked = false;
      this.onBtn(slideBar);
    });
    slideBar.on('touch-end', () => {
      if (this.only1 && this.isClicked && path < 5) this.onBtn(slideBar);
      this.isClicked = false;
    });
  }

  private slide(by: number): void {
    const { x } = this.home;
    const to = this.arrowBtn.x + by;
    this.arrowBtn.x = Math.min(-x, Math.max(x - 50, to));
    if (to > -x) {
      this.isClicked = false;
      this.onBtn(this.arrowBtn);
      this.slideBack();
    } else if (this.moveX < -50) this.slideBack(() => this.playRightAction());
  }

  private slideBack(then = () => {}): void {
    this.only1 = false;
    this.arrowBtn.run(
      sequence(
        moveTo(0.5, this.home.x, this.home.y),
        call(() => {
          this.only1 = true;
          then();
        }),
      ),
    );
  }

  /** Sweeps over the track twice, then rests. */
  private shine(): void {
    const track = (this.whiteBar.parent as Node).width + this.whiteBar.width;
    const sweep = [place(-track / 2, 0), ease(moveBy(1.2, track, 0), easeInOut(5))];
    this.whiteBar.run(repeatForever(...sweep, ...sweep, delay(2.5)));
  }
}
