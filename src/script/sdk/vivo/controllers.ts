import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import type { ChannelSetup } from '../../startup/channels.ts';
import { VivoAdCtrler } from './xgf_qmt_VivoAdCtrler.ts';

export const controllers = (setup: ChannelSetup): SdkMgrConfig => ({
  adCtrler: new VivoAdCtrler(setup),
});
