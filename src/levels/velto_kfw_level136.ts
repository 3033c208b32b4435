import { node, nodes } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OptionLevel } from './forms/classic.ts';
import { flash, invite, onShared } from './forms/share.ts';

/** The ill sentence is the one in which somebody is ill. */
export class velto_kfw_level136 extends OptionLevel {
  tipNode = node();
  shareBtn = nodes();
  rightId = 9;

  override onLoad(): void {
    onShared(this, () => this.showTip());
    for (const button of this.shareBtn) button.active = false;
  }

  override onBtn(event: TouchEvent, data: string): void {
    const cross = this.wrongNode[Number(data) - 1];
    if (cross && !this.btnState[Number(data) - 1]) cross.position = this.node.toLocal(event.location);
    super.onBtn(event, data);
  }

  onInvite(): void {
    const show = () => this.showTip();
    if (this.only1) invite(this, show, { failed: show });
  }

  private showTip(): void {
    flash(this.tipNode);
  }
}
