import { node, part } from '../../../engine/bindings.ts';
import { Label } from '../../../engine/label.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { throb } from '../../anime/xgf_hvq_AnimeLib.ts';
import { cst } from '../../config/GameConst.ts';
import { common } from '../../velto_kfw_Common.ts';
import { PanelBase } from './PanelBase.ts';

/** A key for a video. */
export class velto_kfw_Shop extends PanelBase {
  keyLabel = part(Label, 'shopKeys');
  lookBtn = node();
  m_btnClose = node('btnClose');
  m_openByGameFlag = false;

  override onEnable(): void {
    super.onEnable();
    common.subEvent('tekra_page004');
    this.showLater(this.m_btnClose);
    this.markVideo(this.lookBtn);
    throb(this.lookBtn);
  }

  override update(): void {
    this.keyLabel.string = String(fw.lsd.keyCount.value);
  }

  onPlayVideoBtn(): void {
    common.subEvent('tekra_page004_btn001');
    this.watch(cst.VideoADType.SHOP, () => common.sceneMgr?.addKeyEvent(1));
  }

  onCloseBtn(): void {
    common.subEvent('tekra_page004_btn002');
    this.playBtnSound();
    this.node.destroy();
  }
}
