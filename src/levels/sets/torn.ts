// Two fingers tear a thing in two.

import { node } from '../../engine/bindings.ts';
import { AutoLevel } from '../forms/auto.ts';
import { comeApart, onApart } from '../forms/fingers.ts';

export abstract class TornLevel extends AutoLevel {
  bookSItem1 = node('cheque');
  bookSItem2 = node('halves');
  protected override readonly pause: number = 1.2;

  override onLoad(): void {
    onApart(this, this.bookSItem1);
  }

  protected override right(): void {
    this.openAnim();
    this.playBtnSound();
  }
  openAnim(): void {
    comeApart(this.bookSItem1, this.bookSItem2, 100, () => this.playRightAction());
  }
}
