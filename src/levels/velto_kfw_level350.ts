import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { PointLevel } from './forms/touch.ts';

export class velto_kfw_level350 extends PointLevel {
  countLabel = part(Label, 'count');

  private change(by: number): void {
    if (!this.only1) return;
    this.playBtnSound();
    this.countLabel.string = String(Math.max(0, Number(this.countLabel.string) + by));
  }

  onAddBtn(): void {
    this.change(1);
  }
  onMinusBtn(): void {
    this.change(-1);
  }
  onClearBtn(): void {
    this.change(Number.NEGATIVE_INFINITY);
  }

  onOkBtn(): void {
    if (!this.only1) return;
    if (this.countLabel.string === '6') {
      this.only1 = false;
      this.playRightAction();
    } else this.onBtnWrong(this.countLabel.node.getWorldPosition());
  }
}
