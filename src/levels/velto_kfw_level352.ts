import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { PointLevel } from './forms/touch.ts';

export class velto_kfw_level352 extends PointLevel {
  head1 = node();
  head2 = node();
  clickIndex = 0;

  override onLoad(): void {
    this.head2.active = false;
    for (const tooth of this.head1.children) tooth.on('touch-end', () => this.press(tooth));
  }

  /** The numbers are seen until the third right one. */
  private press(tooth: Node): void {
    if (!this.only1) return;
    if (Number(tooth.name) !== this.clickIndex + 1) {
      this.only1 = false;
      this.head1.active = false;
      this.head2.active = true;
      this.onBtnWrong(this.head2.getWorldPosition());
      this.after(0.5, () => this.reset());
      return;
    }
    this.playBtnSound();
    tooth.active = false;
    this.clickIndex++;
    if (this.clickIndex === 3) this.showNumbers(false);
    if (this.clickIndex < 8) return;
    this.only1 = false;
    this.playRightAction();
  }

  private showNumbers(on: boolean): void {
    for (const tooth of this.head1.children) (tooth.child('lb') as Node).active = on;
  }

  reset(): void {
    this.only1 = true;
    this.clickIndex = 0;
    this.head2.active = false;
    this.head1.active = true;
    for (const tooth of this.head1.children) tooth.active = true;
    this.showNumbers(true);
  }
}
