import { nodes } from '../engine/bindings.ts';
import { screen } from '../engine/screen.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { ConfirmLevel } from './forms/classic.ts';

/** The sheet behind the drawn rectangles is the largest of them all. */
export class velto_kfw_level11 extends ConfirmLevel {
  whiteFrameNode = nodes('frame');
  btnIndex = 0;

  override onLoad(): void {
    const sheet = this.whiteFrameNode[3];
    if (common.isIpad) [sheet.width, sheet.height] = [sheet.height + 50, 950];
    else [sheet.width, sheet.height, sheet.y] = [750, 950, sheet.y + 5];
    if (screen.ratio > 16 / 9 + 0.1) [sheet.height, sheet.y] = [1190, sheet.y + 15];
  }

  onBtn(_event: unknown, data: string): void {
    if (!this.only1) return;
    this.btnIndex = Number(data);
    this.whiteFrameNode.forEach((frame, i) => {
      frame.active = i === this.btnIndex - 1;
    });
  }

  protected right(): boolean {
    return this.btnIndex === 4;
  }

  protected override miss(): void {
    if (this.btnIndex) super.miss(this.crosses[this.btnIndex - 1]);
  }
}
