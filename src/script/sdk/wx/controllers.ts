import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import type { ChannelSetup } from '../../startup/channels.ts';
import { WxAdCtrler } from './xgf_hvq_WxAdCtrler.ts';
import { WxChannelCtrler } from './xgf_hvq_WxChannelCtrler.ts';
import { WxPlatformToolsCtrler } from './xgf_hvq_WxPlatformToolsCtrler.ts';
import { WxShareCtrler } from './xgf_hvq_WxShareCtrler.ts';

export const controllers = (setup: ChannelSetup): SdkMgrConfig => ({
  shareCtrler: new WxShareCtrler(setup),
  adCtrler: new WxAdCtrler(setup),
  channelCtrler: new WxChannelCtrler(),
  platformToolsCtrler: new WxPlatformToolsCtrler(),
});
