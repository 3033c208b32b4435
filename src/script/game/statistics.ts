import type { Node } from '../../engine/node.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { state } from '../common/state.ts';
import { subEventKS } from '../common/statistics.ts';

/** What the player does around a level. */
export const Deed = { PASS: 1, TIP: 2, SKIP: 3, HELP: 4, BACK: 5, RESTART: 6, KEY: 7, ANSWER: 8 } as const;
export type Deed = (typeof Deed)[keyof typeof Deed];

/** Display levels cleared in a row, as the statistics count a player's standing. */
const standing = (): number => fw.cls.lvIndex.nextRlsLv - 1;

export function actionFlow(deed: Deed): void {
  const { currentLevel } = fw.cls.lvIndex;
  subEventKS('Actionflow', {
    Level: standing(),
    ActionScene: deed,
    ActionId: `${deed}${String(currentLevel).padStart(4, '0')}`,
  });
}

export function roundFlow(passed: boolean): void {
  const { lvIndex } = fw.cls;
  subEventKS('RoundFlow', {
    Level: standing(),
    StageId: lvIndex.currentLevel,
    FirstPlaceTime: lvIndex.getLevelCompletedTime(),
    Result: passed ? 1 : 2,
  });
}

/** Told to the analytics of one channel only. */
export function tellWeChat(event: string, details: Record<string, string | number>): void {
  if (fw.isWX) state.mta?.Event.stat(event, details);
}

/** Reports a visible button that plays a rewarded video. */
export function reportAdBtn(button: Node, scene: number): void {
  if (button.active) subEventKS('adBtnShow', { adType: 3, position: '奇想博士激励视频', scene });
}
