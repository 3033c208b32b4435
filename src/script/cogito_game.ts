import type { Schedule } from '../engine/component.ts';
import { bus, director } from '../engine/events.ts';
import type { Node } from '../engine/node.ts';
import { loadPrefab } from '../engine/resources.ts';
import { instantiate, type Prefab } from '../engine/scene-data.ts';
import { scenes } from '../engine/scenes.ts';
import { fw } from '../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { pulse, wiggle } from './anime/xgf_hvq_AnimeLib.ts';
import { getCurrentTitle } from './common/days.ts';
import { isIOSNav } from './common/device.ts';
import { hideBottomBanner } from './common/maps.ts';
import { setLevelMap } from './common/progress.ts';
import { getConditionByTag, state } from './common/state.ts';
import { iOSCustomTrackerWithName, subEvent } from './common/statistics.ts';
import { cst } from './config/GameConst.ts';
import { morvel_sound_manager } from './ctrler/xgf/morvel_sound_manager.ts';
import { flyingKey } from './game/flying-key.ts';
import { hintTapped, Success, showIcon } from './game/Stage.ts';
import { StageFlow } from './game/StageFlow.ts';
import { reportAdBtn, tellWeChat } from './game/statistics.ts';
import { Pinned } from './ui/Pinned.ts';

/** Where no banner is shown, so that nothing distracts from the first levels. */
const NO_BANNER = [1, 2, 3, 4, 5, 7, 8, 9, 10, 11];

/** The scene in which every level is played: it holds one at a time and hears how it goes. */
export class cogito_game extends StageFlow {
  private actionSche2: Schedule | null = null;
  /** Counts the levels asked for: only the newest is placed. */
  private asked = 0;

  override onLoad(): void {
    const { lvIndex } = fw.cls;
    lvIndex.isPlaying = true;
    this.watchTitles();
    this.updateKey();
    state.gameScene = this;
    this.levelLabel.string = String(this.level);
    this.arrange();
    state.tipBtnQuackTime = Number(state.gameMode) === 0 ? 60 : 8;
    scenes.preload('cogito_level');
    this.init();
    this.listen();
    state.game = this;
    if (!fw.isANDROID && isIOSNav()) iOSCustomTrackerWithName('page_count_game_page');
    wiggle(this.titlesBtn, 7);
    director.on('velto_kfw_showStudentLevel', this.showStudentLevel, this);
  }

  private arrange(): void {
    const pin = (node: Node, edges: Partial<Pinned>) => {
      const pinned = node.get(Pinned);
      if (pinned) Object.assign(pinned, edges, { tall: {} }).place();
    };
    if (fw.isNative) pin(this.titlesBtn, { right: 24, top: fw.isANDROID_LUMO_BOX ? 80 : 54 });
    if (!state.isIpad) return;
    // Up there they would cover the levels' own buttons, but there is room at the sides.
    this.helpButtons.forEach((button, i) => {
      pin(button, { bottom: 165, ...(i % 2 ? { right: 38 } : { left: 38 }) });
    });
    if (this.m_cardNode.parent) pin(this.m_cardNode.parent, { bottom: 262, right: 16 });
  }

  private get helpButtons(): Node[] {
    return [this.getKeyBtn, this.getAnswerBtn, this.getKeyBtnNative, this.getAnswerBtnNative];
  }

  private listen(): void {
    const heard: Record<string, () => void> = {
      game_tip1: () => this.gameTip(0),
      game_tip2: () => this.gameTip(1),
      game_tip3: this.gameTip3,
      game_success1: this.gameSuccess1,
      game_success2: this.gameSuccess2,
      game_initLevel: this.init,
      onRestartBtn: this.onRestartBtn,
    };
    for (const [event, handler] of Object.entries(heard)) bus.on(event, handler, this);
  }

  init(): void {
    subEvent('page_btn6');
    if (fw.lsd.keyCount.value === 0) subEvent('page_btn5');
    this.checkShowCardNode();
    this.errorTimes = 0;
    this.successState = Success.PLAYING;
    this.isKeyActioning = false;
    this.setBottomBtnVisible(true);
    this.loadLevel();
    this.levelLabel.string = String(this.level);
    showIcon(this.m_cardNode, getConditionByTag('videoicon'));
    this.showVideoIcons();
    this.after(1, () => fw.cls.screenTap.start());
    this.reportAdBtnShow();
  }

  // --- the level

  loadLevel(): void {
    const { level } = this;
    fw.sdk.stopAccelerometerEvent();
    this.levelNode.destroyAllChildren();
    const id = setLevelMap(level - 1);
    console.log('实际关卡---', id, level);
    this.showDevLevel(id);
    const title = getCurrentTitle();
    this.imgHead.look = this.titlesImages[title] ?? null;
    this.lbLevel.string = `Lv.${title + 1}`;
    state.actualLevel = id;
    this.fetchLevel(id);

    tellWeChat('2guanqia', { '2guanqia8': level });
    tellWeChat('2guanqia', { '2guanqia8': 'all' });
    this.bottomBannerDeal();
    this.checkShowMystoryLevelForshow();
    iOSCustomTrackerWithName('game_page', { into: String(level) });
    this.getAnswerBtnTag = getConditionByTag('share') && level <= 60 ? 'share' : 'video';
    const icons = getConditionByTag('videoicon');
    for (const button of this.helpButtons) showIcon(button, icons);
    showIcon(this.getAnswerBtn, icons && this.getAnswerBtnTag === 'video');
    this.stopPulses();
    this.actionSche2 = this.after(5, () => {
      for (const button of [this.tipBtnNode, this.getAnswerBtn, this.getAnswerBtnNative]) pulse(button, 0.3);
    });
    this.dealBanner();
    this.completeNode.active = false;
  }

  private fetchLevel(id: number): void {
    const turn = ++this.asked;
    this.loadingNode.active = true;
    loadPrefab(`velto_kfw/prefab/level/velto_kfw_level${id}`, (error, prefab) => {
      if (turn !== this.asked || !this.isValid) return;
      this.loadingNode.active = false;
      if (prefab) {
        this.placeLevel(prefab);
        return;
      }
      console.log('未找到关卡预制文件', error);
      this.showTipsUI('网络已断开，请检测网络连接');
    });
  }

  private placeLevel(prefab: Prefab): void {
    const { level } = this;
    morvel_sound_manager.play_music('resources/velto_kfw/audio/velto_kfw_game_bgmusic.mp3', true);
    fw.cls.lvIndex.levelStart();
    this.levelNode.addChild(instantiate(prefab));
    if (level === 1 && !fw.lsd.clearLv.value[1]) subEvent('page4');
    if (level <= 30) subEvent(`tekra_into_level${String(level).padStart(3, '0')}`);
  }

  protected stopPulses(): void {
    if (this.actionSche2) this.cancel(this.actionSche2);
    for (const button of [this.getAnswerBtn, this.getAnswerBtnNative]) {
      button.stopAllActions();
      button.scale = 0.9;
    }
  }

  private dealBanner(): void {
    if (!fw.isNative) this.after(1, () => fw.sdk.hideBannerAd());
    else if (!NO_BANNER.includes(this.level)) {
      fw.sdk.showBannerAd(cst.BannerADType.GAME_PLAYING, state.sceneMgr?.bannerNode);
    }
  }

  bottomBannerDeal(): void {
    const full = state.isAuditing === 0;
    const free = !hideBottomBanner.includes(state.actualLevel);
    this.getKeyBtn.active = full && !fw.isNative;
    this.getAnswerBtn.active = full && !fw.isNative;
    this.getKeyBtnNative.active = full && fw.isNative && free;
    this.getAnswerBtnNative.active = full && fw.isNative && free;
    reportAdBtn(this.getKeyBtnNative, 107);
    reportAdBtn(this.getAnswerBtnNative, 106);
  }

  reportAdBtnShow(): void {
    reportAdBtn(this.tipBtnNode, 105);
    reportAdBtn(this.skipBtnNode, 110);
    reportAdBtn(this.m_cardNode, 108);
  }

  // --- hints

  /** The first levels ask twice: once for players who never opened the hints, once for those who have. */
  gameTip(which: 0 | 1): void {
    if (hintTapped.value === which) this.gameTip3();
  }

  gameTip3(): void {
    if (fw.lsd.keyCount.value > 0) pulse(this.tipBtnNode, 0.5);
  }

  override update(): void {
    if (this.keyLabel.string !== String(fw.lsd.keyCount.value)) this.updateKey();
  }

  override onDisable(): void {
    flyingKey.land();
    fw.cls.lvIndex.isPlaying = false;
    fw.cls.screenTap.stop();
    fw.sdk.hideBannerAd();
    fw.sdk.hideMoreGameBtn();
    fw.sdk.stopAccelerometerEvent();
  }
}
