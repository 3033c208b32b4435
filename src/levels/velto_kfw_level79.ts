import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';
import { countSpecial, flash, invite, onShared } from './forms/share.ts';

/** Nobody may look: the phone lies on its face. */
export class velto_kfw_level79 extends PostureLevel {
  tipNode = node();
  protected readonly gesture = 'ADOWN';
  protected override readonly seconds = 0.6;

  override onLoad(): void {
    super.onLoad();
    countSpecial('9teshuguanqia1');
    onShared(this, () => this.showTip());
  }

  onInvite(): void {
    if (!this.only1) return;
    const failed = () => this.showTip();
    invite(this, () => this.showTip(), { counted: ['9teshuguanqia2', '10fenxiangchenggong7'], failed });
  }

  private showTip(): void {
    flash(this.tipNode);
  }
}
