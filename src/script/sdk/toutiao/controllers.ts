import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import type { ChannelSetup } from '../../startup/channels.ts';
import { runtime } from '../wx/runtime.ts';
import { WxAdCtrler } from '../wx/xgf_hvq_WxAdCtrler.ts';
import { WxPlatformToolsCtrler } from '../wx/xgf_hvq_WxPlatformToolsCtrler.ts';
import { WxShareCtrler } from '../wx/xgf_hvq_WxShareCtrler.ts';
import { Recording, type RecordingRuntime } from './Recording.ts';
import { DouyinAdCtrler } from './xgf_qmt_DouyinAdCtrler.ts';

/** Two apps have this runtime. */
const isDouyin = () => runtime().getSystemInfoSync?.().appName?.toLowerCase() === 'douyin';

export function controllers(setup: ChannelSetup): SdkMgrConfig {
  const own = isDouyin() ? { ...setup, app: '应用' } : setup;
  const { tt } = globalThis as { tt?: RecordingRuntime };
  return {
    shareCtrler: new WxShareCtrler(own),
    adCtrler: isDouyin() ? new DouyinAdCtrler(own) : new WxAdCtrler(own),
    channelCtrler: { recorder: tt?.getGameRecorderManager && new Recording(tt) },
    platformToolsCtrler: new WxPlatformToolsCtrler(),
  };
}
