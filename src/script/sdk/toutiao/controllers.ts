import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import type { ChannelSetup } from '../../startup/channels.ts';
import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';
import { WxPlatformToolsCtrler } from '../wx/xgf_hvq_WxPlatformToolsCtrler.ts';
import { WxShareCtrler } from '../wx/xgf_hvq_WxShareCtrler.ts';
import { Recording, type RecordingRuntime } from './Recording.ts';

export function controllers(setup: ChannelSetup): SdkMgrConfig {
  const { tt } = globalThis as { tt?: RecordingRuntime };
  return {
    shareCtrler: new WxShareCtrler(setup),
    adCtrler: new WxAdCtrler(setup),
    channelCtrler: { recorder: tt?.getGameRecorderManager && new Recording(tt) },
    platformToolsCtrler: new WxPlatformToolsCtrler(),
  };
}
