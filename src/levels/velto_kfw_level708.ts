import { node } from '../engine/bindings.ts';
import { onLift, swellWith } from './forms/gestures.ts';
import { velto_kfw_level706 } from './velto_kfw_level706.ts';

/** The wool is only put on. */
export class velto_kfw_level708 extends velto_kfw_level706 {
  sheep = node();
  protected override readonly answer = 3;

  override onLoad(): void {
    super.onLoad();
    const both = [this.sheep, this.questionNode];
    for (const one of both) swellWith(one, both, () => !this.isEnd);
    onLift(this.sheep, () => this.clickMusic());
  }

  protected override lifted(tap: boolean): void {
    if (!tap) this.isTouch = true;
    this.clickMusic();
  }
}
