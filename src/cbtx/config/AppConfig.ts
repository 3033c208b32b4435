import { Env } from '../common/ConstDefine.ts';
import { eServerId } from '../platform/PlatformDefine.ts';

export interface AdConfig {
  bannerAd: string;
  fullAd: string;
  rewardAd: string;
  boxAd?: string;
}

export interface AppInfo {
  appName: string;
  /** The game's name at the maker's game service. */
  bundleID: string;
  bmsVer: string;
  appid: string;
  flag: string;
  adConfig: AdConfig;
  server: eServerId;
}

const appName = '炽冰脱险';
const bmsVer = '1.0.3';

/** Ids are filled in for each channel's build. */
const entry = (bundleID: string, own: Partial<AppInfo> = {}): AppInfo => ({
  appName,
  bundleID,
  bmsVer,
  appid: '',
  flag: 'cbtxapk',
  adConfig: { bannerAd: '', fullAd: '', rewardAd: '' },
  server: eServerId.Lumo,
  ...own,
});

export const AppConfig = {
  appName,
  bmsVer,
  appVer: '1.0.2',
  /** Key of the channel's entry; the platform facade sets it. */
  platformId: 'native',
  env: Env.Release as Env,
  appInfo: {
    native: entry('cbtxtt', { flag: '' }),
    android: entry('cbtx'),
    qq: entry('cbtxqq'),
    wx: entry('cbtxwx'),
    tt: entry('cbtxtt'),
    bd: entry('cbtxbd', { flag: '' }),
  } as Record<string, AppInfo>,

  get getIsTestEnv(): boolean {
    return AppConfig.env !== Env.Release;
  },
  get getAppConfig(): AppInfo {
    return AppConfig.appInfo[AppConfig.platformId] ?? AppConfig.appInfo.native;
  },
};
