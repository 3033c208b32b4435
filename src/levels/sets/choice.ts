// One tap answers. Each one is judged, also while the cross of another is still seen.

import { maybe } from '../../engine/bindings.ts';
import { AutoLevel } from '../forms/auto.ts';
import { makeRoom } from '../forms/question.ts';

export abstract class ChoiceLevel extends AutoLevel {
  protected override readonly needsFlag = false;
  protected override readonly pause: number = 1.5;
  /** The right one clicks, too. */
  protected readonly clicks: boolean = true;
  /** Shown round the right one. */
  redCircle = maybe('redCircle');

  protected override right(): void {
    if (this.clicks) this.playBtnSound();
    if (this.redCircle) {
      this.redCircle.active = true;
      this.redCircle.opacity = 255;
      makeRoom(this.redCircle);
    }
    this.playRightAction();
  }
}
