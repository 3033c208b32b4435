import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { ConfirmLevel } from './forms/classic.ts';

/** Three letters. */
export class velto_kfw_level223 extends ConfirmLevel {
  countLabel = [1, 2, 3].map((i) => part(Label, `slot${i}/letter`));
  /** The next slot. */
  textIndex = 0;

  onNumBtn(_event: unknown, letter: string): void {
    if (!this.free || this.textIndex > 2) return;
    this.playBtnSound();
    this.countLabel[this.textIndex++].string = letter;
  }
  onClearBtn(): void {
    if (!this.free) return;
    this.playBtnSound();
    this.textIndex = 0;
    for (const slot of this.countLabel) slot.string = '';
  }

  protected right(): boolean {
    return this.countLabel.map((slot) => slot.string).join('') === 'GAY';
  }

  playwrongAction(): void {
    if (this.only1 && this.wrongNode1) this.crossOut(this.wrongNode1, { after: () => this.init() });
  }
}
