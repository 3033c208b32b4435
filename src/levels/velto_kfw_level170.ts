import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OptionLevel } from './forms/classic.ts';
import { flash, invite, onShared } from './forms/share.ts';

/** Pulled downwards she grows, and so do her legs. */
export class velto_kfw_level170 extends OptionLevel {
  girlNode = node();
  tipNode = node();
  rightId = 9;

  override onLoad(): void {
    const { girlNode } = this;
    girlNode.on('touch-move', (event: TouchEvent) => {
      const { x, y } = event.delta;
      if (!this.only1) return;
      event.stopPropagation();
      if (y >= 0) return;
      girlNode.scaleY = Math.min(1, girlNode.scaleY - 0.01 * Math.max(-4, y));
      girlNode.scaleX = Math.min(0.9, Math.max(0.4, girlNode.scaleX - 0.01 * x));
    });
    this.poll(0.05, () => {
      if (this.only1 && girlNode.scaleY >= 0.9) this.solve();
    });
    onShared(this, () => this.showTip());
  }

  override onBtn(event: TouchEvent, data: string): void {
    const cross = this.wrongNode[Number(data) - 1];
    if (cross && !this.btnState[Number(data) - 1]) {
      const { x, y } = this.node.toLocal(event.location);
      cross.position = { x: Math.min(283, Math.max(-283, x)), y };
    }
    super.onBtn(event, data);
  }

  onInvite(): void {
    const show = () => this.showTip();
    if (this.only1) invite(this, show, { failed: show });
  }

  showTip(): void {
    flash(this.tipNode);
  }
}
