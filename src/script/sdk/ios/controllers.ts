import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import { NativeShareCtrler } from '../NativeShareCtrler.ts';
import { PageTools } from '../PageTools.ts';
import { IosAdCtrler } from './xgf_tuz_IosAdCtrler.ts';

export const controllers = (): SdkMgrConfig => ({
  shareCtrler: new NativeShareCtrler(),
  adCtrler: new IosAdCtrler(),
  platformToolsCtrler: new PageTools(),
});
