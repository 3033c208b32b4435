import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import type { ChannelSetup } from '../../startup/channels.ts';
import { WxShareCtrler } from '../wx/xgf_hvq_WxShareCtrler.ts';
import { qqMiniAdCtrler } from './xgf_hvq_qqMiniAdCtrler.ts';
import { qqMiniPlatformToolsCtrler } from './xgf_hvq_qqMiniPlatformToolsCtrler.ts';

export const controllers = (setup: ChannelSetup): SdkMgrConfig => ({
  shareCtrler: new WxShareCtrler(setup),
  adCtrler: new qqMiniAdCtrler(setup),
  platformToolsCtrler: new qqMiniPlatformToolsCtrler(),
});
