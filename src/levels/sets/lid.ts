// What is to be counted lies under a lid.

import { call, moveBy, sequence } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import { onScreen } from '../forms/area.ts';
import { AutoLevel } from '../forms/auto.ts';
import { carry } from '../forms/carry.ts';

export abstract class LidCount extends AutoLevel {
  questionNode = node('question');
  /** The player has looked. */
  isTouch = false;

  override onLoad(): void {
    carry(this, this.questionNode, { step: onScreen, lifted: (tap) => this.lifted(tap) });
  }

  protected lifted(tap: boolean): void {
    if (tap) return;
    this.isTouch = true;
    this.clickMusic();
  }

  protected override right(): void {
    if (this.isTouch) this.playRightAction();
    else
      this.questionNode.run(
        sequence(
          moveBy(0.3, 0, 200),
          call(() => this.playRightAction()),
        ),
      );
  }
}
