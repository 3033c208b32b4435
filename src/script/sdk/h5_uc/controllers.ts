import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import type { ChannelSetup } from '../../startup/channels.ts';
import { pageShare } from '../PageShareCtrler.ts';
import { UCAdCtrler } from './xgf_qmt_UCAdCtrler.ts';

export const controllers = (setup: ChannelSetup): SdkMgrConfig => ({
  shareCtrler: pageShare(),
  adCtrler: new UCAdCtrler(setup),
});
