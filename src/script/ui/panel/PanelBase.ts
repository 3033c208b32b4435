import { ease, scaleTo } from '../../../engine/actions.ts';
import { audio } from '../../../engine/audio.ts';
import { clip } from '../../../engine/bindings.ts';
import { Component, type Schedule } from '../../../engine/component.ts';
import { backOut } from '../../../engine/curves.ts';
import type { Node } from '../../../engine/node.ts';
import { appear } from '../../anime/xgf_hvq_AnimeLib.ts';
import { QQPlayLookVideo } from '../../common/keys.ts';
import { getConditionByTag, state } from '../../common/state.ts';
import type { VideoADType } from '../../config/GameConst.ts';

/** What all panels share. */
export abstract class PanelBase extends Component {
  btnAudio = clip('velto_kfw_btn');
  private closing: Schedule | null = null;

  /** What lies on the shade springs up. */
  override onEnable(): void {
    const content = this.node.child('content');
    if (!content) return;
    content.stopAllActions();
    content.scale = 0.75;
    content.run(ease(scaleTo(0.28, 1), backOut));
  }

  playBtnSound(): void {
    if (state.isSoundOn === 1) audio.playEffect(this.btnAudio);
  }

  protected toast(text: string): void {
    state.sceneMgr?.showTipsUI(text);
  }

  /** The way out comes a little later than the rest. */
  protected showLater(closeBtn: Node): void {
    if (this.closing) this.cancel(this.closing);
    closeBtn.active = false;
    this.closing = this.after(state.closeBtnDelayShowTime, () => appear(closeBtn, 0.3));
  }

  protected markVideo(button: Node, costs = getConditionByTag('videoicon')): void {
    const icon = button.child('videoIcon');
    if (icon) icon.active = costs;
  }

  protected watch(type: VideoADType, reward: () => void): void {
    QQPlayLookVideo(type, (watched) => {
      if (watched === 1) reward();
    });
  }
}
