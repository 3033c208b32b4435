// Two things are pressed at the same time.

import { nodes } from '../../engine/bindings.ts';
import { manyFingers } from '../../engine/hands.ts';
import type { Node } from '../../engine/node.ts';
import { AutoLevel } from '../forms/auto.ts';
import { onLift, swellWith } from '../forms/gestures.ts';

export abstract class PairLevel extends AutoLevel {
  hand = nodes('hand');
  holdArray = [0, 0];
  protected override readonly pause = 1.5;

  override onLoad(): void {
    manyFingers(this.node);
    this.hand.forEach((hand, k) => {
      this.setUpTouch(hand, k);
    });
  }

  setUpTouch(hand: Node, k: number): void {
    swellWith(hand, [hand], () => !this.isEnd);
    hand.on('touch-start', () => {
      if (this.isEnd) return;
      this.holdArray[k] = 1;
      this.clickMusic();
      this.isFinsh = this.holdArray.every(Boolean);
      if (this.isFinsh) this.onBtn({ target: hand }, 2);
    });
    onLift(hand, () => {
      this.holdArray[k] = 0;
      this.onBtn({ target: hand }, 2);
    });
  }
}
