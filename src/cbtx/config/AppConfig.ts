import { setting } from '../../script/config/settings.ts';
import { Env } from '../common/ConstDefine.ts';
import { eServerId } from '../platform/PlatformDefine.ts';

const appName = '炽冰脱险';
const appVer = '1.0.2';
const bmsVer = '1.0.3';

const ids = {
  appid: setting('CBTX_APPID'),
  adConfig: {
    bannerAd: setting('CBTX_AD_BANNER'),
    fullAd: setting('CBTX_AD_INSERT'),
    rewardAd: setting('CBTX_AD_VIDEO'),
    boxAd: setting('CBTX_AD_GAMEBOX'),
  },
  /** Server that turns features on and off. */
  server: setting('CBTX_SWITCHES') ? eServerId.Lumo : eServerId.None,
};

const entry = (platformName: string, bundleID: string, agent = 'rnzt', ver = appVer, flag = 'cbtxapk') => ({
  appName,
  platformName,
  /** Name of this game in requests to the game service. */
  bundleID,
  agent,
  ver,
  bmsVer,
  flag,
  ...ids,
});

export type AppInfo = ReturnType<typeof entry>;

export const AppConfig = {
  appName,
  appVer,
  bmsVer,
  /** Key of the current platform in `appInfo`. */
  platformId: 'native',
  env: Env.Release as Env,
  appInfo: {
    native: entry('native', 'cbtxtt', '', appVer, ''),
    android: entry('android', 'cbtx', 'rnzt', '1.0.3'),
    qq: entry('qq', 'cbtxqq'),
    wx: entry('wx', 'cbtxwx'),
    tt: entry('tt', 'cbtxtt'),
    bd: entry('bd', 'cbtxbd', 'rnzt', appVer, setting('BD_APP_SID')),
  } as Record<string, AppInfo>,

  get getIsTestEnv(): boolean {
    return AppConfig.env !== Env.Release;
  },
  get getAppConfig(): AppInfo {
    return AppConfig.appInfo[AppConfig.platformId] ?? AppConfig.appInfo.native;
  },
};
