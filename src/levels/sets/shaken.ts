// A shake of the phone shows what a thing is; whatever is tapped gets the one cross.

import { node } from '../../engine/bindings.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { onWag } from '../forms/gestures.ts';
import type { Place } from '../forms/level.ts';
import { OptionLevel } from '../forms/options.ts';

export abstract class ShakeLevel extends OptionLevel {
  rightId = 0;
  protected override crossAt({ target }: TouchEvent): Place {
    return { on: target };
  }
}

/** One thing gives way to another. */
export abstract class ShakenOption extends ShakeLevel {
  /** What was shaken, and what comes of it. */
  btn3 = node('btn3');
  btn6 = node('btn6');

  override onLoad(): void {
    onWag(
      this.btn3,
      () => this.solve(),
      () => this.only1,
    );
  }

  override solve(): void {
    this.btn3.active = false;
    this.btn6.active = true;
    super.solve();
  }
}
