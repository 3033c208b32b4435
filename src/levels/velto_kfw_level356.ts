import { scaleTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { PointLevel } from './forms/touch.ts';

/** All bubbles have one name, so the first one that grows is the largest. */
export class velto_kfw_level356 extends PointLevel {
  bubbleRootGroup = nodes('bubble');
  private grown = false;

  override onLoad(): void {
    const largest = 0.1 * (this.bubbleRootGroup.length - 1) + 1;
    this.bubbleRootGroup.forEach((bubble, i) => {
      bubble.scale = 0.1 * i + 0.5;
      bubble.on('touch-move', (event: TouchEvent) => {
        event.stopPropagation();
        if (!this.only1 || this.grown || !this.spread(event)) return;
        this.grown = true;
        bubble.run(scaleTo(0.5, largest));
        this.after(0.5, () => this.checkResult());
      });
      onLift(bubble, ({ location }) => {
        if (this.only1 && !this.grown) this.onBtnWrong(location);
      });
    });
  }

  checkResult(): void {
    this.only1 = false;
    this.playRightAction();
  }
}
