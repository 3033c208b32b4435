import type { ChannelName } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { setting } from './settings.ts';

const APP = 'tekra';

const backEnd = (name: string, version: string) => ({ BMS_APP_NAME: name, BMS_VERSION: version });
const android = (version: string) => backEnd(`${APP}apk`, version);

/** Public app ids. Secret keys are stored only by the game service. */
export const AppConst = {
  BD_APP_SID: setting('BD_APP_SID'),
  ALD_SDK_ID: setting('ALD_SDK_ID'),
};

/** Name and version by which the game service knows each build. */
export const PlanfromConst = {
  DEV: backEnd(`${APP}_dev`, '1.0.0'),
  WECHAT_GAME: backEnd('hoplin', '9.9.9test'),
  BAIDU_GAME: backEnd(`${APP}bd`, '1.0.4'),
  QQ_MINI: backEnd(`${APP}qq`, '1.0.4'),
  TOUTIAO: backEnd(`${APP}tt`, '1.0.4'),
  OPPO_GAME: backEnd(`${APP}oppo`, '1.0.10'),
  VIVO_GAME: backEnd(`${APP}vivo`, '1.0.4'),
  XIAOMI_GAME: backEnd(`${APP}xm`, '1.0.4'),
  H5_4399: backEnd(`${APP}4399`, '1.1.0'),
  H5_QTT: backEnd(`${APP}qtt`, '1.0.7'),
  APPLINK_QTT: backEnd(`${APP}qttapk`, '1.0.8qttapk'),
  H5_MOLI: backEnd(`${APP}Moli`, '1.2.2'),
  H5_UC: backEnd(`${APP}uc`, '1.0.6'),
  SINA: backEnd(`${APP}WB`, '1.0.4'),
  H5_ZHANG_YU: backEnd(`${APP}WB`, '1.0.0'),
  H5_KS: backEnd(`${APP}ks`, '1.0.1'),
  JKW_GAME: backEnd(`${APP}jkw`, '1.0.8'),
  NV_IPHONE: backEnd(`${APP}ios`, '1.0.6'),
  NV_ANDROID_NORMAL: android('1.1.7rnzt'),
  NV_ANDROID_SIX_K_PLAY: android('9.9.9test'),
  NV_ANDROID_LUMO_BOX: android('1.0.7kofuqd'),
  NV_ANDROID_LING_YOU: android('1.0.0lymoli'),
  NV_ANDROID_YIYU: android('1.0.5yy'),
  NV_ANDROID_TAPTAP: android('1.0.4taptap'),
  NV_ANDROID_MTG: android('1.0.4mtg'),
  NV_ANDROID_YLH: android('1.0.3ylh'),
  NV_ANDROID_OPPO: android('1.0.3oppo'),
  NV_ANDROID_VIVO: android('1.0.3vivo'),
  NV_ANDROID_XIAOMI: android('1.0.3xm'),
  NV_ANDROID_KS: android('1.1.5ks'),
} satisfies Record<ChannelName | 'DEV' | 'JKW_GAME', ReturnType<typeof backEnd>>;
