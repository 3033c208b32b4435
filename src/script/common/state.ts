import type { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';

/** What levels and panels ask of the scene that holds the level. */
export interface GameScene {
  shopNode: Node;
  levelLabel: Label;
  lookVideo(): void;
  openTipUI(): void;
  showTipsUI(text: string): void;
  showSuccessUI(): void;
  updateKey(): void;
  getKeyEvents(videoType?: string): void;
  onSuccessBackBtn(): void;
  setBottomBtnVisible(visible: boolean): void;
  checkShowLevelStamp(): void;
  checkShowTipsGuidPanel(): void;
}

export interface Choice {
  titleText?: string;
  msgText?: string;
  yesText?: string;
  noText?: string;
  yesCB?(choice: Choice): void;
  noCB?(choice: Choice): void;
}

/** Lives as long as the app, above all scenes. */
export interface SceneManager {
  bannerNode: Node;
  feedNode: Node;
  showTipsUI(text: string): void;
  showChoosePanel(choice: Choice): void;
  playBtnSound(): void;
  playGiftSound(): void;
  playGetGoldSound(): void;
  addKeyEvent(count: number): void;
}

/** What scenes, panels and levels share while the app runs. Nothing here is kept. */
export const state = {
  isSoundOn: 1,
  /** Seconds without a solution before the hint button stirs. */
  tipBtnQuackTime: 60,
  isIpad: false,
  screenWidth: 750,
  screenHeight: 1334,
  gameScene: null as GameScene | null,
  sceneMgr: null as SceneManager | null,
};
