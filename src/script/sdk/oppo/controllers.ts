import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import type { ChannelSetup } from '../../startup/channels.ts';
import { OppoAdCtrler } from './xgf_qmt_OppoAdCtrler.ts';

export const controllers = (setup: ChannelSetup): SdkMgrConfig => ({
  adCtrler: new OppoAdCtrler(setup),
});
