import { node } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { AutoLevel } from './forms/auto.ts';

/** No sum has more digits than there are places for. */
export class velto_kfw_level623 extends AutoLevel {
  labelBox = node();

  private get labels(): Label[] {
    return this.labelBox.gather(Label);
  }

  numBtn(_event: unknown, digit: string): void {
    if (this.isEnd) return;
    this.clickMusic();
    const free = this.labels.find(({ string }) => !string);
    if (free) free.string = digit;
  }

  clearBtn(): void {
    if (this.isEnd) return;
    this.clickMusic();
    this.write('');
  }

  sureBtn(): void {
    if (this.isEnd) return;
    this.clickMusic();
    this.isFinsh = this.labels.every(({ string }) => string === '9');
    this.onBtn({}, 2);
  }

  private write(digit: string): void {
    for (const label of this.labels) label.string = digit;
  }

  protected override autoSolve(): void {
    this.write('9');
    super.autoSolve();
  }

  protected override right(): void {
    this.clickMusic();
    this.after(0.3, () => this.tickBy(this.labelBox, 50, -100));
  }
  protected override wrong(): void {
    this.playWrongAction(this.node, this.labelBox.position);
  }
}
