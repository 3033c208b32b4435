import { atFrameEnd } from '../../../engine/clock.ts';
import type { ILoginCtrler } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import { pageShare } from '../PageShareCtrler.ts';
import { PageTools } from '../PageTools.ts';
import { player } from './player.ts';
import { H5_KsAdCtrler } from './xgf_qmt_H5_KsAdCtrler.ts';

const loginCtrler: ILoginCtrler = {
  login: (done) => player.then((who) => atFrameEnd(() => done(who))),
};

export const controllers = (): SdkMgrConfig => ({
  loginCtrler,
  shareCtrler: pageShare(),
  adCtrler: new H5_KsAdCtrler(),
  platformToolsCtrler: new PageTools(),
});
