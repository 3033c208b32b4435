import { audio } from '../../engine/audio.ts';
import { clip, node, part } from '../../engine/bindings.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import type { Look } from '../../engine/look/textures.ts';
import type { Node } from '../../engine/node.ts';
import type { Prefab } from '../../engine/scene-data.ts';
import { Sprite } from '../../engine/sprite.ts';
import { storage } from '../../engine/storage.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { calm, pulse } from '../anime/xgf_hvq_AnimeLib.ts';
import { setLevelMap } from '../common/progress.ts';
import { getConditionByTag, state } from '../common/state.ts';
import { velto_kfw_lvTips } from '../ui/panel/velto_kfw_lvTips.ts';
import { toast } from '../ui/toast.ts';

export enum Success {
  PLAYING,
  /** Answered rightly; the mark is still to be seen. */
  SOLVED,
  /** The panels have had their turn. */
  DONE,
}

const TAPPED_HINT = 'velto_kfw_1to5firstClickTipBtn';

/** Set when the hint panel was first opened with a key in the first levels: they point at the button otherwise. */
export const hintTapped = {
  get value(): number {
    return Number(storage.get(TAPPED_HINT));
  },
  set(): void {
    storage.set(TAPPED_HINT, '1');
  },
};

/** The table that a level is played on: the things of its scene, and what all of its buttons and panels need. */
export abstract class Stage extends Component {
  levelNode = node();
  levelLabel = part(Label);
  keyBarNode = node();
  keyLabel = part(Label);
  addKeyBtnNode = node();
  keyNode = node();
  tipBtnNode = node();
  skipBtnNode = node();
  getAnswerBtn = node();
  getKeyBtn = node();
  getAnswerBtnNative = node();
  getKeyBtnNative = node();
  tipUINode = node();
  successUINode = node();
  treasurePanel = node();
  m_cardNode = node();
  m_imgCarLigth = node();
  completeNode = node();
  loadingNode = node();
  bottomBtns = node();
  titlesBtn = node();
  imgHead = part(Sprite);
  lbLevel = part(Label);
  mystoryLevelForshowNode = node();
  mystoryLevelForshowStr = part(Label);
  tipsNode = node();
  skipNode = node();
  shopNode = node();
  titlesNode = node();
  classOnePanelRoot = node();

  titlesImages: Look[] = [];
  tipsPrefab!: Prefab;
  skipPrefab!: Prefab;
  shopPrefab!: Prefab;
  promotePrefab!: Prefab;
  titlesPrefab!: Prefab;
  tipsGuidPrefab!: Prefab;
  m_roomLevelShowNode!: Prefab;
  m_studentGetShowNode!: Prefab;
  newGame1OpenNodePrefab!: Prefab;
  newGame2OpenNodePrefab!: Prefab;

  btnAudio = clip('velto_kfw_btn');
  boxing = clip('velto_kfw_boxing');

  successState = Success.PLAYING;
  isKeyActioning = false;

  /** The display level that is played. */
  get level(): number {
    return fw.cls.lvIndex.currentLevel;
  }

  /** Its buttons do nothing while a solved level waits for its panels, or while a key flies. */
  protected get locked(): boolean {
    return this.successState === Success.SOLVED || this.isKeyActioning;
  }

  playBtnSound(): void {
    if (state.isSoundOn === 1) audio.playEffect(this.btnAudio);
  }

  showTipsUI(text: string): void {
    if (this.isValid) toast(this.tipsNode, this.tipsPrefab, text);
  }

  /** Shows the keys, and marks what would cost a video instead. */
  updateKey(): void {
    const { value: keys } = fw.lsd.keyCount;
    this.keyLabel.string = String(keys);
    calm(this.addKeyBtnNode);
    if (keys < 1) {
      pulse(this.addKeyBtnNode, 0.2);
      calm(this.tipBtnNode);
    }
    this.showVideoIcons();
  }

  protected showVideoIcons(): void {
    const { value: keys } = fw.lsd.keyCount;
    const icons = getConditionByTag('videoicon');
    showIcon(this.tipBtnNode, icons && keys < 1 && !this.helpUnlocked);
    showIcon(this.skipBtnNode, icons && keys < 2 && state.isAuditing === 0);
  }

  /** All that the hint panel can tell about this level has been paid for. */
  protected get helpUnlocked(): boolean {
    const index = setLevelMap(this.level - 1) - 1;
    const { unlockTips1Lv, unlockTips2Lv } = fw.lsd;
    const picture = this.tipUINode.get(velto_kfw_lvTips)?.checkIfIconTips();
    return !!unlockTips1Lv.value[index] && (!!picture || !!unlockTips2Lv.value[index]);
  }
}

/** The mark of a rewarded video on a button. */
export function showIcon(button: Node, shown: boolean): void {
  const icon = button.child('videoIcon');
  if (icon) icon.active = shown;
}
