import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { dataSyncCtrler } from '../ctrler/xgf/cogito_LocalStorageObject.ts';
import { SOVCtrler } from '../ctrler/xgf/sov/xgf_hvq_sovCtrler.ts';
import { lvIndexCtrler } from '../ctrler/xgf/xgf_qmt_lvlIndexCtrler.ts';
import { screenTapCtrler } from '../ctrler/xgf/xgf_qmt_screenTapCtrler.ts';

/** One that could not be made is missing. */
export interface GameCtrlers {
  sov: SOVCtrler;
  screenTap: screenTapCtrler;
  /** Comes with the red packets. */
  redBag: null;
  lvIndex: lvIndexCtrler;
  dataSync: dataSyncCtrler;
}

declare module '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts' {
  interface Framework {
    cls: GameCtrlers;
  }
}

function made<T>(name: string, make: () => T): T {
  try {
    return make();
  } catch (error) {
    console.error(`[initCtrler][${name}]`, error);
    return undefined as T;
  }
}

export function initCtrlers_after_startUp(): void {
  fw.cls = {
    sov: made('share', () => new SOVCtrler()),
    screenTap: made('screenTap', () => new screenTapCtrler()),
    redBag: null,
    lvIndex: made('lvIndex', () => new lvIndexCtrler()),
    dataSync: made('dataSync', () => dataSyncCtrler.Instance),
  };
}
