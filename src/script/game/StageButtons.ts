import { delay, moveTo, place, repeatForever } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { instantiate } from '../../engine/scene-data.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { Widget } from '../../engine/widget.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { calm, flyKey } from '../anime/xgf_hvq_AnimeLib.ts';
import { QQPlayLookVideo } from '../common/keys.ts';
import { state } from '../common/state.ts';
import { iOSCustomTrackerWithName, subEvent } from '../common/statistics.ts';
import { cst, type VideoADType as VideoType } from '../config/GameConst.ts';
import { leaveFor, Route } from '../routes.ts';
import { velto_kfw_growthLineCard } from '../ui/panel/velto_kfw_growthLineCard.ts';
import { velto_kfw_Shop } from '../ui/panel/velto_kfw_Shop.ts';
import { growthLineCommon } from '../velto_kfw_growthLineCommon.ts';
import { flyingKey } from './flying-key.ts';
import { hintTapped, Stage, Success } from './Stage.ts';
import { actionFlow, Deed, roundFlow, tellWeChat } from './statistics.ts';

const { VideoADType } = cst;

/** Display levels that lead into the sea, and the last one. */
const NO_SKIP = [6, 12, 600];

export abstract class StageButtons extends Stage {
  /** What the get-answer button asks for. */
  getAnswerBtnTag: 'share' | 'video' = 'video';
  private devLevelLabel: Label | null = null;

  /** Starts the level anew. */
  abstract init(): void;
  /** Ends the invitation to the buttons that help. */
  protected abstract stopPulses(): void;

  // --- help

  onTipBtn(): void {
    if (this.locked) return;
    if (this.level <= 90) subEvent(`level_Tip_${this.level}`);
    actionFlow(Deed.TIP);
    iOSCustomTrackerWithName('game_page_btnclick_tips');
    this.playBtnSound();
    state.tipUIOpenType = 0;
    this.openTipUI();
  }

  openTipUI(): void {
    if (state.tipUIOpenType !== 0) {
      this.showTipsUINode();
      return;
    }
    calm(this.tipBtnNode);
    if (fw.lsd.keyCount.value > 0) {
      this.showTipsUINode();
      if (this.level < 6) hintTapped.set();
    } else if (this.helpUnlocked) {
      this.showTipsUINode();
    } else if (state.isAuditing === 1) {
      this.showTipsUI('钥匙不足');
    } else {
      this.watch(VideoADType.GAME_TIPS, () => this.showFreeHelp(1));
    }
  }

  showTipsUINode(): void {
    state.sceneMgr?.playBtnSound();
    this.tipUINode.active = true;
  }

  private showFreeHelp(openType: 1 | 2): void {
    if (!this.isValid) return;
    state.tipUIOpenType = openType;
    this.showTipsUINode();
  }

  onGetAnswer(): void {
    if (this.level <= 90) subEvent(`level_Answer_${this.level}`);
    actionFlow(Deed.ANSWER);
    if (this.getAnswerBtnTag === 'video') {
      this.lookVideo();
      return;
    }
    fw.cls.sov.share((failure) => {
      if (failure) this.showTipsUI(failure);
      else this.showFreeHelp(2);
    }, cst.ShareGroupType.TIPS_KEY);
  }

  lookVideo(): void {
    this.watch(VideoADType.GAME_GET_ANSWER, () => this.showFreeHelp(2));
  }

  private watch(type: VideoType, reward: () => void): void {
    QQPlayLookVideo(type, (watched) => {
      if (watched === 1) reward();
    });
  }

  // --- keys

  getKeyEvent(_event: TouchEvent, code: string): void {
    if (Number(code) === 1) actionFlow(Deed.KEY);
    const types: Record<string, VideoType> = {
      2: VideoADType.SUCCEED_GEY_KEY,
      3: VideoADType.SUCCEED_WONDERFUL_BOX,
    };
    this.getKeyEvents(types[Number(code)]);
  }

  getKeyEvents(type: VideoType = VideoADType.GAME_GET_KEY): void {
    if (!this.locked) this.watch(type, () => this.addKeyEvent());
  }

  addKeyEvent(): void {
    flyingKey.takeOff();
    if (!this.isValid) {
      flyingKey.land();
      return;
    }
    this.isKeyActioning = true;
    flyKey(this.keyNode, this.keyBarNode, () => this.keyActionEnd());
  }

  keyActionEnd(): void {
    flyingKey.land();
    this.isKeyActioning = false;
    this.keyNode.active = false;
    this.keyLabel.string = String(fw.lsd.keyCount.value);
  }

  onAddBtn(_event?: TouchEvent, code = ''): void {
    if (this.locked) return;
    iOSCustomTrackerWithName('game_page_btnclick_store');
    this.playBtnSound();
    this.showShopUI();
    if (Number(code) === 7) iOSCustomTrackerWithName('game_page_btnclick_time_gift');
    if (Number(code) === 8) iOSCustomTrackerWithName('ending_btnclick_time_gift');
    tellWeChat('weidu', { gameadd: 'true' });
    tellWeChat('2guanqia', { '2guanqia5': 'true' });
  }

  showShopUI(): void {
    if (this.shopNode.childCount) return;
    const shop = this.shopNode.addChild(instantiate(this.shopPrefab)).get(velto_kfw_Shop);
    if (shop) shop.m_openByGameFlag = true;
  }

  // --- on, again, away

  onSkipBtn(): void {
    if (NO_SKIP.includes(this.level)) {
      this.showTipsUI('本关无法跳过');
      return;
    }
    if (this.locked) return;
    iOSCustomTrackerWithName('game_page', { btnclick: '跳过' });
    this.playBtnSound();
    if (fw.lsd.keyCount.value >= 2) {
      this.showSkip();
      return;
    }
    this.showTipsUI('钥匙不够2把了.');
    if (state.isAuditing === 1) return;
    this.cancel(this.offerSkipKey);
    this.after(0.8, this.offerSkipKey);
  }

  private readonly offerSkipKey = (): void => {
    const enough = fw.lsd.keyCount.value === 1;
    this.watch(VideoADType.SKIP_GET_KEY, () => {
      this.addKeyEvent();
      if (enough && this.isValid) this.showSkip();
    });
  };

  private showSkip(): void {
    if (this.skipNode.childCount) return;
    iOSCustomTrackerWithName('game_page_btnclick_skip');
    this.skipNode.addChild(instantiate(this.skipPrefab));
  }

  onRestartBtn(): void {
    iOSCustomTrackerWithName('game_page_btnclick_retry');
    if (this.locked) return;
    actionFlow(Deed.RESTART);
    this.stopPulses();
    this.playBtnSound();
    this.init();
    iOSCustomTrackerWithName('game_page', { btnclick: '重来' });
    tellWeChat('weidu', { gamerestart: 'true' });
    tellWeChat('2guanqia', { '2guanqia2': 'true' });
  }

  onBackBtn(): void {
    console.log('点击游戏界面返回按钮');
    iOSCustomTrackerWithName('game_page_btnclick_to_big_lv_page');
    if (this.locked) return;
    roundFlow(false);
    actionFlow(Deed.BACK);
    this.playBtnSound();
    fw.sdk.hideBannerAd();
    tellWeChat('weidu', { gameback: 'true' });
    tellWeChat('2guanqia', { '2guanqia3': 'true' });
    leaveFor(Route.BACK_TO_LEVELS);
  }

  onSuccessBackBtn(): void {
    console.log('胜利界面点击返回按钮');
    if (this.locked) return;
    this.playBtnSound();
    fw.sdk.hideBannerAd();
    leaveFor(Route.HOME);
  }

  setBottomBtnVisible(visible: boolean): void {
    this.bottomBtns.active = visible;
  }

  // --- around the level

  onTitlesBtn(): void {
    state.sceneMgr?.playBtnSound();
    this.titlesNode.addChild(instantiate(this.titlesPrefab));
  }

  /** While the success panel is up, its button for other games gives way to the list of titles. */
  protected watchTitles(): void {
    this.titlesNode.on('child-added', () => {
      if (this.successState === Success.DONE) fw.sdk.hideMoreGameBtn();
    });
    this.titlesNode.on('child-removed', () => {
      const button = this.successUINode.seek('moreGameBtnNode');
      if (this.successState === Success.DONE && button) fw.sdk.showMoreGameBtn(button);
    });
  }

  /** In some levels a student can be won by a video. */
  checkShowCardNode(): void {
    const student = state.isAuditing === 1 ? null : growthLineCommon.getVideoStudentInfoByLevel(this.level);
    const waits = !!student && !growthLineCommon.checkInStudentGetArrByStudentId(student.studentId);
    this.m_cardNode.active = waits;
    if (!waits) return;
    subEvent('page_btn7');
    this.m_cardNode.get(velto_kfw_growthLineCard)?.initData(student);
    const sweep = [moveTo(0.6, 68, 37), place(-65, -40)];
    this.m_imgCarLigth.stopAllActions();
    this.m_imgCarLigth.run(repeatForever(...sweep, ...sweep, delay(3)));
  }

  checkShowMystoryLevelForshow(): void {
    const left = levelsToMystery(this.level);
    this.mystoryLevelForshowNode.active = left > 0;
    this.mystoryLevelForshowStr.string = mysteryText(left);
  }

  onMystoryLevelForshowIcon(): void {
    subEvent('notice_thread');
    state.sceneMgr?.showTipsUI(mysteryText(levelsToMystery(this.level)));
  }

  showDevLevel(id: number): void {
    console.log('showDevLevel', id);
    if (!state.debug) return;
    if (!this.devLevelLabel) {
      const label = this.node.addChild(new Node('devLevelLabelNode'));
      this.devLevelLabel = label.addComponent(Label);
      label.addComponent(Widget, (edges) => {
        edges.top = 50;
        edges.right = 50;
      });
    }
    this.devLevelLabel.look = { text: String(id), size: 60, color: '#ff0000' };
    this.devLevelLabel.node.get(Widget)?.place();
  }
}

const mysteryText = (left: number): string => `距离神秘关卡还有${left}关`;

/** 0 where nothing is announced: on such a level itself, and after the last. */
const levelsToMystery = (level: number): number => (level < 6 ? 6 - level : level > 6 && level < 12 ? 12 - level : 0);
