import { delay, repeatForever, scaleTo, sequence } from '../../../engine/actions.ts';
import { audio } from '../../../engine/audio.ts';
import { clip, node, part } from '../../../engine/bindings.ts';
import { Component } from '../../../engine/component.ts';
import { Label } from '../../../engine/label.ts';
import type { TouchEvent } from '../../../engine/touch.ts';
import { spin, throb } from '../../anime/xgf_hvq_AnimeLib.ts';
import { leaveFor, Route } from '../../routes.ts';
import { common } from '../../velto_kfw_Common.ts';

/** The very first start: who the player is, and off to the first level. */
export class velto_kfw_firstPlayNode extends Component {
  m_guang1_2 = node();
  m_guang2_2 = node();
  m_lbName_2 = part(Label);
  m_lbLevel_2 = part(Label);
  beginBtn = node();
  btnAudio = clip('velto_kfw_btn');
  m_canClickBeginBtnFlag = true;

  override start(): void {
    common.subEvent('tekra_pgae001');
    guide('101');
    throb(this.beginBtn);
    spin(this.m_guang2_2, 4);
    guide('102');
    common.subEvent('page2');
    this.m_guang1_2.scale = 0;
    this.m_guang1_2.run(sequence(delay(0.3), scaleTo(0.4, 1), repeatForever(scaleTo(1, 1.05), scaleTo(1, 1))));
    common.sceneMgr?.playGiftSound();
    this.m_lbName_2.string = common.growthLineCommon.growthLineTitle[0];
    this.m_lbLevel_2.string = 'Lv.1';
    this.after(6, () => this.btnClick_begin());
  }

  btnClick_begin(touched?: TouchEvent): void {
    guide('103');
    if (!touched) common.subEvent('tekrapgae001_btn002');
    if (common.isSoundOn === 1) audio.playEffect(this.btnAudio);
    if (!this.m_canClickBeginBtnFlag) return;
    this.m_canClickBeginBtnFlag = false;
    leaveFor(Route.PLAY);
  }
}

const guide = (step: string): void => common.subEventKS('Guide', { GuideId: step });
