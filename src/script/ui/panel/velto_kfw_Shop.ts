import { node, part } from '../../../engine/bindings.ts';
import { bus } from '../../../engine/events.ts';
import { Label } from '../../../engine/label.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { throb } from '../../anime/xgf_hvq_AnimeLib.ts';
import { getConditionByTag, state } from '../../common/state.ts';
import { iOSCustomTrackerWithName, subEvent } from '../../common/statistics.ts';
import { cst } from '../../config/GameConst.ts';
import { reportAdBtn } from '../../game/statistics.ts';
import { clearDailyLSD } from '../../startup/xgf_hvq_StartUp_DataIniter.ts';
import { PanelBase } from './PanelBase.ts';

/** Tells native videos of the shops from others. */
const CODE = 6;
const SHARES_A_DAY = 2;

/** A key for a video, and one for a share. */
export class velto_kfw_Shop extends PanelBase {
  keyLabel = part(Label, 'shopKeys');
  sheet = node();
  shareNode = node('shareOffer');
  lookBtn = node();
  m_btnClose = node('btnClose');
  m_openByGameFlag = false;

  override onLoad(): void {
    iOSCustomTrackerWithName('page_count_store_page');
    bus.on('unityAds1', () => this.onNativeVideo(true), this);
    bus.on('unityAds0', () => this.onNativeVideo(false), this);
    this.shareNode.active = getConditionByTag('share');
    if (!this.shareNode.active) this.sheet.height -= this.shareNode.height + 20;
  }

  override onEnable(): void {
    super.onEnable();
    subEvent('page_btn3');
    subEvent('tekra_page004');
    this.showLater(this.m_btnClose);
    this.markVideo(this.lookBtn);
    if (fw.isNative) return;
    if (fw.isQTT) {
      fw.sdk.hideBannerAd();
      fw.sdk.showFeedAd(cst.PasterADType.SHOP);
    } else fw.sdk.showBannerAd(cst.BannerADType.SHOP, state.sceneMgr?.bannerNode);
  }

  override start(): void {
    throb(this.lookBtn);
    reportAdBtn(this.lookBtn, 103);
  }

  override onDisable(): void {
    if (fw.isNative) return;
    if (fw.isQTT) fw.sdk.hideFeedAd();
    else fw.sdk.hideBannerAd();
  }

  /** Keys may also come from elsewhere while it is open. */
  override update(): void {
    this.keyLabel.string = String(fw.lsd.keyCount.value);
  }

  onPlayVideoBtn(): void {
    subEvent('tekra_page004_btn001');
    this.watch(cst.VideoADType.SHOP, () => this.win());
  }

  onShareBtn(): void {
    fw.cls.sov.share((failure) => {
      clearDailyLSD(fw.lsd);
      const { shareGetKeyCount } = fw.lsd;
      if (shareGetKeyCount.value >= SHARES_A_DAY) this.toast('每天两次机会已经达到，请明天再来');
      else if (failure) this.toast(failure);
      else {
        shareGetKeyCount.value++;
        this.win();
      }
    }, cst.ShareGroupType.TIPS_KEY);
  }

  private win(): void {
    state.sceneMgr?.addKeyEvent(1);
  }

  private onNativeVideo(watched: boolean): void {
    if (state.isShopLookVideo !== CODE) return;
    state.isShopLookVideo = 1;
    if (watched) this.win();
  }

  onCloseBtn(): void {
    subEvent('tekra_page004_btn002');
    this.playBtnSound();
    this.node.destroy();
  }
}
