import type { SdkMgrConfig } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import { PageTools } from '../PageTools.ts';
import { H5_QTTAdCtrler } from './xgf_qmt_H5_QTTAdCtrler.ts';
import { H5_QTTLoginCtrler } from './xgf_qmt_H5_QTTLoginCtrler.ts';

export const controllers = (): SdkMgrConfig => ({
  loginCtrler: new H5_QTTLoginCtrler(),
  adCtrler: new H5_QTTAdCtrler(),
  platformToolsCtrler: new PageTools(),
});
