import { node, part } from '../../../engine/bindings.ts';
import { random } from '../../../engine/clock.ts';
import { Label } from '../../../engine/label.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { pulse, spin, wiggle } from '../../anime/xgf_hvq_AnimeLib.ts';
import { cst } from '../../config/GameConst.ts';
import { common } from '../../velto_kfw_Common.ts';
import { PanelBase } from './PanelBase.ts';

/** A box with one or two keys, for a video. */
export class treasure extends PanelBase {
  energy = part(Label);
  box = node('treasureBox');
  light = node('treasureLight');
  videoBtn = node('treasureVideo');
  m_btnClose = node('giveUpBtn');
  addKeyCount = 1;

  override onLoad(): void {
    spin(this.light, 4);
    wiggle(this.box, 1);
    pulse(this.videoBtn, 0.5);
  }

  override onEnable(): void {
    super.onEnable();
    common.subEvent('page_btn10');
    common.subEvent('gift_into');
    fw.sdk.hideBannerAd();
    common.saveLevelInfo();
    common.sceneMgr?.playGiftSound();
    this.addKeyCount = random() < 0.5 ? 1 : 2;
    this.energy.string = `x${this.addKeyCount}`;
    this.markVideo(this.videoBtn);
    this.showLater(this.m_btnClose);
  }

  override onDisable(): void {
    common.gameScene?.showSuccessUI();
  }

  getReward(): void {
    this.playBtnSound();
    const count = this.addKeyCount;
    this.watch(cst.VideoADType.TREASURE, () => {
      common.setKeyCount(count);
      common.gameScene?.showTipsUI(`成功+${count}钥匙`);
      this.node.active = false;
    });
  }

  close(): void {
    this.playBtnSound();
    this.node.active = false;
  }
}
