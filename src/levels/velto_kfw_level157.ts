import { fadeIn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OptionLevel } from './forms/classic.ts';
import { fillUp } from './sets/fill.ts';

/** The heart is there all along; one has to see it. */
export class velto_kfw_level157 extends OptionLevel {
  lightNode = node();
  star = node();
  star2 = node();
  rightId = 0;
  protected override readonly quiet = true;

  /** The light switch. */
  override onBtn(): void {
    if (!this.only1) return;
    this.only1 = false;
    this.sound(this.rightAudio);
    this.lightNode.active = true;
    this.lightNode.opacity = 1;
    this.lightNode.run(fadeIn(0.3));
    this.star.active = true;
    this.star2.active = true;
    fillUp(this.star2, () => this.playRightAction());
  }

  /** What only looks like one in the dark. */
  onBtn1(_event: TouchEvent, data: string): void {
    if (this.only1) this.miss(Number(data) - 1);
  }
}
