import { delay, scaleTo, sequence } from '../../../engine/actions.ts';
import { node, part } from '../../../engine/bindings.ts';
import { Label } from '../../../engine/label.ts';
import { scenes } from '../../../engine/scenes.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { pulse, spin } from '../../anime/xgf_hvq_AnimeLib.ts';
import { common } from '../../velto_kfw_Common.ts';
import { PanelBase } from './PanelBase.ts';

/** Shows something that the player has just reached: a title, a school, a student. */
export abstract class GainPanel extends PanelBase {
  picture = part(Sprite);
  titleLabel = part(Label);
  subLabel = part(Label);
  guang1 = node();
  guang2 = node();
  m_btnClose = node('btnClose');

  override onLoad(): void {
    spin(this.guang2, 4);
  }

  override onEnable(): void {
    super.onEnable();
    const { guang1: glow } = this;
    glow.stopAllActions();
    glow.scale = 0;
    glow.run(sequence(delay(0.3), scaleTo(0.4, 1)));
    common.sceneMgr?.playGiftSound();
    this.showLater(this.m_btnClose);
  }
}

/** One that the level host keeps and shows again. */
export abstract class KeptGainPanel extends GainPanel {
  m_btnHome = node('btnHome');
  m_btnOK = node('btnOK');
  m_openByGameFlag = false;

  override onLoad(): void {
    super.onLoad();
    pulse(this.m_btnHome, 0.5);
  }

  protected openedBy(game: boolean): void {
    this.m_openByGameFlag = game;
    this.m_btnHome.active = game;
    this.m_btnOK.active = !game;
    if (game) common.saveLevelInfo();
  }

  btnClick_close(): void {
    this.playBtnSound();
    this.node.active = false;
    if (this.m_openByGameFlag) common.gameScene?.showSuccessUI();
  }

  btnClick_home(): void {
    this.playBtnSound();
    common.previousSceneIndex = 5;
    scenes.load('cogito_splash');
  }
}
