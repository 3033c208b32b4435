// A card is tapped as often as it says; OK judges.

import { part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { ConfirmLevel } from '../forms/options.ts';

export abstract class TapCount extends ConfirmLevel {
  countLabel = part(Label, 'count');
  clickCount = 0;

  onBtn(): void {
    if (!this.free) return;
    this.playBtnSound();
    this.clickCount++;
    this.countLabel.string = String(this.shown(this.clickCount));
  }

  protected shown(taps: number): number {
    return taps;
  }

  onClearBtn(): void {
    if (!this.free) return;
    this.playBtnSound();
    this.clickCount = 0;
    this.countLabel.string = '0';
  }

  protected right(): boolean {
    return this.countLabel.string === '9';
  }
}
