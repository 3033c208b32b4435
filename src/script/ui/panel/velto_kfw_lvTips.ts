import { node } from '../../../engine/bindings.ts';
import type { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { loadPrefab } from '../../../engine/resources.ts';
import { instantiate, type Prefab, prefab } from '../../../engine/scene-data.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { quick } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/ui/util/xgf_Autobind.ts';
import { words } from '../../../resources/kit.ts';
import { setKeyCount } from '../../common/keys.ts';
import { state } from '../../common/state.ts';
import { cst } from '../../config/GameConst.ts';
import { report, reportAdBtn } from '../../game/statistics.ts';
import { toast } from '../toast.ts';
import { PanelBase } from './PanelBase.ts';
import { answerPicture, type Help, level, levelId, readHelp, write } from './words.ts';

export enum TipsShowType {
  LABEL,
  ICON,
}

export enum TipsGetType {
  FREE,
  NOFREE,
}

/** Below the last level's place in the tables of help. */
const LAST = 1999;

type Stage = 1 | 2;

const unlocked = (stage: Stage) => (stage === 1 ? fw.lsd.unlockTips1Lv : fw.lsd.unlockTips2Lv);
const has = (stage: Stage, index: number): boolean => unlocked(stage).value[index] === 1;

function unlock(stage: Stage, index: number): void {
  unlocked(stage).value[index] = 1;
  unlocked(stage).update();
}

/** What the next opening unlocks; 0 when all is told. */
const nextStage = (index: number, icon: boolean): Stage | 0 => (!has(1, index) ? 1 : icon || has(2, index) ? 0 : 2);

/** Sells help for the level on screen: a hint first, then the answer; or a picture of it. */
export class velto_kfw_lvTips extends PanelBase {
  $titleTips!: Node;
  $titleAnswer!: Node;
  $closeBtn!: Node;
  $keyMinusNode!: Node;
  $singleTipsContent!: Node;
  $tipIconNode!: Node;
  $multyTipsContent!: Node;
  $tipText1_lbl!: Label;
  $tipText2_lbl!: Label;
  $videoGetBtn!: Node;
  $useKeyBtn!: Node;
  $canNoUseKeyBtn!: Node;
  $remainKey_lbl!: Label;
  answerLock = node();
  /** There is nothing left to sell. */
  told = node();

  tipsShowType = TipsShowType.LABEL;
  tipsGetType = TipsGetType.NOFREE;

  override onLoad(): void {
    quick(this);
  }

  override onEnable(): void {
    super.onEnable();
    report('hintPanel');
    const index = levelId() - 1;
    this.markVideo(this.$videoGetBtn);
    this.$tipText1_lbl.string = '';
    this.$tipText2_lbl.string = '';
    this.$tipIconNode.destroyAllChildren();
    this.showLater(this.$closeBtn);

    const icon = this.checkIfIconTips();
    this.tipsShowType = icon ? TipsShowType.ICON : TipsShowType.LABEL;
    this.$singleTipsContent.active = icon;
    this.$multyTipsContent.active = !icon;

    const paid = state.tipUIOpenType === 0;
    if (paid) report('hintPaid');
    this.tipsGetType = paid ? TipsGetType.NOFREE : TipsGetType.FREE;
    this.$titleTips.active = paid;
    this.$titleAnswer.active = !paid;
    this.$keyMinusNode.active = paid && nextStage(index, icon) > 0;
    this.handleShowTipsState(index);
  }

  override onDisable(): void {
    if (fw.isNative) return;
    fw.sdk.hideBannerAd();
    fw.sdk.hideFeedAd();
  }

  /** The answer of this level is a picture. */
  checkIfIconTips(): boolean {
    return level() !== fw.cls.lvIndex.maxLv && answerPicture(levelId()) !== null;
  }

  /** Unlocks the next stage, where one is left, and shows all that is unlocked. */
  handleShowTipsState(index: number): void {
    const icon = this.tipsShowType === TipsShowType.ICON;
    const again = has(1, index);
    const stage = nextStage(index, icon);
    if (stage) {
      unlock(stage, index);
      if (this.tipsGetType === TipsGetType.NOFREE) setKeyCount(-1, '201');
    }
    if (icon) this.showTipsIcon(index);
    else this.showTips1(index);
    if (!icon && again) this.showTips2(index);
    this.showKeyRow(!icon && !again);
    state.gameScene?.updateKey();
    this.showRemain();
    this.$videoGetBtn.active = !has(2, index);
    this.reportAdBtnShow();
  }

  showTips1(index: number): void {
    if (index >= LAST) this.$tipText1_lbl.string = '打死它们';
    else this.tell(index, ({ hint }) => write(this.$tipText1_lbl, hint));
  }

  showTips2(index: number): void {
    if (index >= LAST) this.$tipText2_lbl.string = '不要放过他们';
    else this.tell(index, ({ answer }) => write(this.$tipText2_lbl, answer));
  }

  showTipsIcon(index: number): void {
    loadPrefab(answerPicture(index + 1) ?? '', (error, picture) => {
      if (picture) this.put(index, picture, 0.8);
      else {
        console.error('未找到提示预制文件', error);
        // Paid for is paid for: words instead.
        this.tell(index, ({ answer }) =>
          this.put(index, prefab(words('answer', [0, 0], answer, 42, { width: 520 })), 1),
        );
      }
    });
  }

  override update(): void {
    this.answerLock.active = !this.$tipText2_lbl.string;
    this.told.active = !this.$videoGetBtn.active;
  }

  reportAdBtnShow(): void {
    reportAdBtn(this.$videoGetBtn, 'hintAnswer');
  }

  $$closeBtn_te(): void {
    this.playBtnSound();
    this.node.active = false;
  }

  $$useKeyBtn_te(): void {
    this.playBtnSound();
    setKeyCount(-1, '2103');
    this.giveAnswer();
  }

  $$canNoUseKeyBtn_te(): void {
    this.playBtnSound();
    toast('剩余钥匙不足');
  }

  $$videoGetBtn_te(): void {
    this.playBtnSound();
    const index = levelId() - 1;
    const show = () => this.giveAnswer(index);
    this.watch(cst.VideoADType.TIPS_GET_ANSWER2, show, () => unlock(2, index));
  }

  private giveAnswer(index = levelId() - 1): void {
    unlock(2, index);
    if (!this.shows(index)) return;
    this.$videoGetBtn.active = false;
    if (this.tipsShowType === TipsShowType.LABEL) this.showTips2(index);
    this.showRemain();
    this.showKeyRow(false);
  }

  private shows(index: number): boolean {
    return this.isValid && index === levelId() - 1;
  }

  private tell(index: number, write: (help: Help) => void): void {
    readHelp(index + 1, (help) => {
      if (this.shows(index)) write(help);
    });
  }

  private put(index: number, what: Prefab, scale: number): void {
    if (!this.shows(index)) return;
    this.$tipIconNode.destroyAllChildren();
    this.$tipIconNode.addChild(instantiate(what)).scale = scale;
  }

  private showRemain(): void {
    this.$remainKey_lbl.string = `当前共有${fw.lsd.keyCount.value}把钥匙`;
  }

  private showKeyRow(shown: boolean): void {
    const rich = fw.lsd.keyCount.value > 0;
    this.$remainKey_lbl.node.active = shown;
    this.$useKeyBtn.active = shown && rich;
    this.$canNoUseKeyBtn.active = shown && !rich;
  }
}
