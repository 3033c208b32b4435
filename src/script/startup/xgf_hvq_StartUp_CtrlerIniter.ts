import type { dataSyncCtrler } from '../ctrler/xgf/cogito_LocalStorageObject.ts';
import type { SOVCtrler } from '../ctrler/xgf/sov/xgf_hvq_sovCtrler.ts';
import type { lvIndexCtrler } from '../ctrler/xgf/xgf_qmt_lvlIndexCtrler.ts';
import type { screenTapCtrler } from '../ctrler/xgf/xgf_qmt_screenTapCtrler.ts';

/** One that could not be made is missing. */
export interface GameCtrlers {
  sov: SOVCtrler;
  screenTap: screenTapCtrler;
  redBag: null;
  lvIndex: lvIndexCtrler;
  dataSync: dataSyncCtrler;
}
