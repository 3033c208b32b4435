import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onTap } from './forms/gestures.ts';
import { TouchLevel } from './forms/touch.ts';

/** Under the paint she is his. */
export class velto_kfw_level260 extends TouchLevel {
  father = node();
  girl = node();
  touchNode = node();
  girlFace = node();
  light = node();
  protected override readonly pause = 1.4;
  /** The way that the finger has rubbed in this touch. */
  redMoveDistence = 0;

  override onLoad(): void {
    this.decoys(this.father);
    this.touchNode.on('touch-start', () => {
      this.redMoveDistence = 0;
    });
    this.touchNode.on('touch-move', ({ delta }: TouchEvent) => {
      if (!this.only1) return;
      this.redMoveDistence += Math.abs(delta.x) + Math.abs(delta.y);
      if (this.redMoveDistence <= 500) return;
      this.girlFace.active = true;
      this.light.active = true;
      this.touchNode.active = false;
      this.playRightAction();
    });
    onTap(this.touchNode, () => this.onBtn(this.girl));
  }
}
