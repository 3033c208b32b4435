import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import { pageShare } from '../PageShareCtrler.ts';

/** For web portals without ads. */
export const controllers = (): SdkMgrConfig => ({
  shareCtrler: pageShare(),
});
