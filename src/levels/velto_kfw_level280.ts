import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { TouchNumber } from './forms/numbers.ts';

export class velto_kfw_level280 extends TouchNumber {
  touchNode = node();
  boy1 = node('boy1');
  boy2 = node('boy2');
  answer = 29;
  isFace = true;

  override onLoad(): void {
    let moveX = 0;
    this.touchNode.on('touch-start', () => {
      if (this.only1) this.isClicked = true;
      moveX = 0;
    });
    this.touchNode.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (!this.isClicked) return;
      moveX += event.delta.x;
      if (Math.abs(moveX) > 200) this.turn();
    });
    onLift(this.touchNode, () => {
      if (this.only1) this.playBtnSound();
      this.isClicked = false;
    });
  }

  private turn(): void {
    this.isClicked = false;
    this.isFace = !this.isFace;
    this.boy1.active = this.isFace;
    this.boy2.active = !this.isFace;
  }
}
