import { moveTo } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { bus } from '../engine/events.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { ClassicLevel } from './forms/classic.ts';
import { touched } from './forms/gestures.ts';
import { flash, invite, onShared } from './forms/share.ts';

/** A long press on the girl brings out the menu that copies her. */
export class velto_kfw_level119 extends ClassicLevel {
  girlNode1 = node('girl1');
  girlNode2 = node('girl2');
  copyNode = node();
  tipNode = node();
  shareBtn = nodes();
  lookVideo = node();
  private held!: () => boolean;
  private pressed = 0;

  override onLoad(): void {
    // Videos took the place of shares.
    for (const button of this.shareBtn) button.active = false;
    this.lookVideo.active = true;
    this.held = touched(this.girlNode1);
    onShared(this, () => this.showTip());
    bus.on('unityAds1', () => common.gameScene?.showTipsUI('感谢支持'), this);
  }

  protected override tick(dt: number): void {
    this.pressed = this.held() ? this.pressed + dt : 0;
    if (this.only1 && this.pressed >= 1) this.copyNode.active = true;
  }

  copyAction(): void {
    if (!this.only1) return;
    this.only1 = false;
    this.copyNode.active = false;
    this.playBtnSound();
    this.girlNode2.active = true;
    this.girlNode1.run(moveTo(0.2, -110, 114));
    this.girlNode2.run(moveTo(0.2, 110, 114));
    this.after(1, () => this.playRightAction());
  }

  onInvite(): void {
    const show = () => this.showTip();
    if (this.only1) invite(this, show, { failed: show });
  }

  onLookVideoBtn(): void {
    console.log('播放视频');
    common.QQPlayLookVideo();
  }

  private showTip(): void {
    flash(this.tipNode, 2.5);
  }
}
