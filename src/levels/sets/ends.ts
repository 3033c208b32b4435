// Both ends are held at the same time.

import { nodes } from '../../engine/bindings.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { allTouched } from '../forms/gestures.ts';
import { OptionLevel } from '../forms/options.ts';

export abstract class BothEnds extends OptionLevel {
  rightId = 0;
  btnNode = nodes('hold');
  /** What is said of one end alone. */
  protected readonly half: string = '只对了一半！';

  override onLoad(): void {
    const held = allTouched(this.btnNode);
    this.poll(0.05, () => {
      if (this.only1 && held()) this.solve();
    });
  }

  override onBtn(event: TouchEvent, data: string): void {
    super.onBtn(event, data);
    const end = this.btnNode.find(({ name }) => name === `hold${data}`);
    if (end && this.only1) this.say(end, this.half);
  }
}
