import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { TouchLevel } from './forms/touch.ts';

/** Every wrong guess is crossed out where it fell. */
export class velto_kfw_level265 extends TouchLevel {
  image = node();
  touchNode = node();
  redString = node();

  override onLoad(): void {
    this.image.on('touch-start', ({ location }: TouchEvent) => {
      if (this.only1) this.crossOut(this.wrongNode, { under: this.image, at: this.image.toLocal(location) });
    });
    this.touchNode.on('touch-end', () => {
      if (!this.only1) return;
      this.redString.active = true;
      this.playRightAction();
    });
  }
}
