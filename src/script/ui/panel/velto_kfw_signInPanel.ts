import { node, nodes, part } from '../../../engine/bindings.ts';
import { Label } from '../../../engine/label.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { calm, flyKey, pulse } from '../../anime/xgf_hvq_AnimeLib.ts';
import { common } from '../../velto_kfw_Common.ts';
import { PanelBase } from './PanelBase.ts';

/** Keys for the five days. */
const REWARDS = [1, 1, 1, 1, 2];
const SIGNED = 1;
const OPEN = 2;

/** One claim a day, five in all. */
export class velto_kfw_signInPanel extends PanelBase {
  days = nodes('day');
  dayTip = part(Label);
  signBtn = node();
  doneBtn = node();
  m_btnClose = node('btnClose');
  keyNode = node('signInKey');
  keyBarNode = node('signInKeyBar');
  keyLabel = part(Label, 'signInKeys');

  override onEnable(): void {
    super.onEnable();
    common.checkIfCanSignIn();
    const { signInState } = fw.lsd;
    const next = this.dayOf(OPEN) || this.dayOf(undefined);
    if (fw.bb.canSignIn.value && next) {
      signInState.value[next] = OPEN;
      signInState.update();
    }
    this.show();
    if (Number(common.lauchConfig.istaskBackBtn) || !fw.bb.canSignIn.value) this.showLater(this.m_btnClose);
    else this.m_btnClose.active = false;
  }

  /** The first day in that state, counted from 1. */
  private dayOf(state: number | undefined): number {
    return REWARDS.findIndex((_, i) => fw.lsd.signInState.value[i + 1] === state) + 1;
  }

  private show(): void {
    const states = fw.lsd.signInState.value;
    this.days.forEach((day, i) => {
      const [tick, now] = [day.child('tick'), day.child('now')];
      if (tick) tick.active = states[i + 1] === SIGNED;
      if (now) now.active = states[i + 1] === OPEN;
    });
    const signed = Object.values(states).filter((state) => state === SIGNED).length;
    this.dayTip.string = `已累计签到${signed}天`;
    this.keyLabel.string = String(fw.lsd.keyCount.value);
    const open = fw.bb.canSignIn.value;
    this.signBtn.active = open;
    this.doneBtn.active = !open;
    calm(this.signBtn);
    if (open) pulse(this.signBtn, 0.4, 1.08);
  }

  onSignBtn(): void {
    const day = this.dayOf(OPEN);
    if (!fw.bb.canSignIn.value || !day) return;
    this.playBtnSound();
    fw.bb.canSignIn.value = false;
    fw.lsd.signInState.value[day] = SIGNED;
    fw.lsd.signInState.update();
    fw.Util.keepLoginDay();
    common.setKeyCount(REWARDS[day - 1], '115');
    this.show();
    flyKey(this.keyNode, this.keyBarNode, () => this.node.destroy());
  }

  onDoneBtn(): void {
    this.toast('今日已完成，请明日再来');
  }

  onCloseBtn(): void {
    this.playBtnSound();
    this.node.destroy();
  }
}
