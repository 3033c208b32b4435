import { app } from '../../../engine/events.ts';
import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import type { ChannelSetup } from '../../startup/channels.ts';
import { pageShare } from '../PageShareCtrler.ts';
import { PageTools } from '../PageTools.ts';
import { pauseMusic, resumeMusic } from '../Video.ts';
import { H5_QTTAdCtrler } from './xgf_qmt_H5_QTTAdCtrler.ts';
import { H5_QTTLoginCtrler } from './xgf_qmt_H5_QTTLoginCtrler.ts';

export function controllers({ canShare }: ChannelSetup): SdkMgrConfig {
  app.on('hide', () => {
    console.log('关闭音乐_趣头条');
    pauseMusic();
  });
  app.on('show', () => {
    console.log('恢复音乐_趣头条');
    resumeMusic();
  });
  return {
    loginCtrler: new H5_QTTLoginCtrler(),
    shareCtrler: canShare ? pageShare() : undefined,
    adCtrler: new H5_QTTAdCtrler(),
    platformToolsCtrler: new PageTools(),
  };
}
