import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { dataSyncCtrler } from '../ctrler/xgf/cogito_LocalStorageObject.ts';
import { SOVCtrler } from '../ctrler/xgf/sov/xgf_hvq_sovCtrler.ts';
import { lvIndexCtrler } from '../ctrler/xgf/xgf_qmt_lvlIndexCtrler.ts';
import type { qttCoinCtrler } from '../ctrler/xgf/xgf_qmt_qttCoinCtrler.ts';
import { redBagCtrler } from '../ctrler/xgf/xgf_qmt_redBagCtrler.ts';
import { screenTapCtrler } from '../ctrler/xgf/xgf_qmt_screenTapCtrler.ts';

/** Despite its type, a controller is undefined if its creation failed. */
interface GameCtrlers {
  sov: SOVCtrler;
  screenTap: screenTapCtrler;
  redBag: redBagCtrler;
  lvIndex: lvIndexCtrler;
  dataSync: dataSyncCtrler;
  /** Created only by screens that show coins. */
  qttCoin?: qttCoinCtrler;
}

declare module '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts' {
  interface Framework {
    cls: GameCtrlers;
  }
}

function tryCreate<T>(name: string, make: () => T): T {
  try {
    return make();
  } catch (error) {
    console.error(`[initCtrler][${name}]`, error);
    return undefined as T;
  }
}

export function initCtrlers_after_startUp(): void {
  fw.cls = {
    sov: tryCreate('share', () => new SOVCtrler()),
    screenTap: tryCreate('screenTap', () => new screenTapCtrler()),
    redBag: tryCreate('redBag', () => new redBagCtrler()),
    lvIndex: tryCreate('lvIndex', () => new lvIndexCtrler()),
    dataSync: tryCreate('dataSync', () => dataSyncCtrler.Instance),
  };
}
