// What is to be counted lies under a lid.

import { call, moveBy, sequence } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import { onScreen } from '../forms/area.ts';
import { carry } from '../forms/carry.ts';
import { NumberLevel } from '../forms/numbers.ts';

export abstract class LidCount extends NumberLevel {
  questionNode = node('question');
  /** The player has looked. */
  isTouch = false;

  override onLoad(): void {
    super.onLoad();
    carry(this, this.questionNode, { step: onScreen, lifted: (tap) => this.lifted(tap) });
  }

  protected lifted(tap: boolean): void {
    if (tap) return;
    this.isTouch = true;
    this.clickMusic();
  }

  protected override closing(done: () => void): void {
    if (this.isTouch) done();
    else this.questionNode.run(sequence(moveBy(0.3, 0, 200), call(done)));
  }
}
