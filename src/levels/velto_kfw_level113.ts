import { fadeIn, scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { bus } from '../engine/events.ts';
import { instantiate, type Prefab } from '../engine/scene-data.ts';
import { velto_kfw_ios_start } from '../script/ui/panel/velto_kfw_ios_start.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { ClassicLevel } from './forms/classic.ts';
import { countSpecial, flash, type Invitation, invite, onShared } from './forms/share.ts';

/** Any answer is welcome: stars, or none this time. */
export class velto_kfw_level113 extends ClassicLevel {
  /** The buttons that ask for stars. */
  node1 = node();
  invites = [node('btn2'), node('btn3')];
  tipNode = node();
  starPrefab!: Prefab;
  /** The panel hasn't been opened. */
  private closed = true;

  override onLoad(): void {
    countSpecial('9teshuguanqia3');
    onShared(this, () => flash(this.tipNode));
    bus.on('star', () => this.onNextBtn(), this);
  }

  onShowBtn(): void {
    this.playBtnSound();
    if (!this.closed) return;
    this.closed = false;
    this.node1.active = true;
    this.node1.scale = 0;
    this.node1.run(scaleTo(0.3, 1));
    for (const button of this.invites) button.active = false;
  }

  onCommentBtn(): void {
    const starUI = common.gameScene?.shopNode.addChild(instantiate(this.starPrefab));
    if (!starUI) return;
    starUI.opacity = 0;
    starUI.run(fadeIn(0.5));
    const popup = starUI.get(velto_kfw_ios_start);
    if (popup) popup.is43 = true;
  }

  onNextBtn(): void {
    if (this.only1) this.solve();
  }

  onInvite1(): void {
    this.invite({ counted: ['9teshuguanqia4', '10fenxiangchenggong8'] });
  }
  onInvite2(): void {
    this.invite({ counted: ['9teshuguanqia5', '10fenxiangchenggong9'], known: false });
  }
  private invite(invitation: Invitation): void {
    if (this.only1) invite(this, () => flash(this.tipNode), invitation);
  }
}
