import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import { pageShare } from '../PageShareCtrler.ts';

/** Controllers for web portals without ads. */
export const controllers = (): SdkMgrConfig => ({
  shareCtrler: pageShare(),
});
