import type { ChannelName } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { SdkMgrConfig } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/fw_hvq_SdkMgr.ts';
import { cst } from '../config/GameConst.ts';
import { setting } from '../config/settings.ts';
import { FakeAdCtrler } from '../sdk/fake/xgf_hvq_FakeAdCtrler.ts';
import { FakeShareCtrler } from '../sdk/fake/xgf_hvq_FakeShareCtrler.ts';
import { PageTools } from '../sdk/PageTools.ts';

/** As what a copy of the game was made; `dev` asks the runtime. */
export type Build = ChannelName | 'dev';

export const BUILD = setting('CHANNEL', 'dev') as Build;

/** Ad units by type; types without one of their own use the default video or banner. */
export type AdUnits = Partial<Record<string, string>>;

type Controllers = (units: AdUnits) => SdkMgrConfig;

interface Channel {
  /** What it sells besides videos and banners. */
  ads?: readonly ('insert' | 'splash' | 'feed' | 'gamebox')[];
  /** Those that it has; calls to the others are dropped. */
  controllers?: Controllers;
  /** Fetches them, so that no channel loads those of another. */
  fetch?(): Promise<{ controllers: Controllers }>;
}

const development: Channel = {
  controllers: () => ({
    shareCtrler: new FakeShareCtrler(),
    adCtrler: new FakeAdCtrler(),
    channelCtrler: { data: null },
    platformToolsCtrler: new PageTools(),
  }),
};
const android: Channel = {
  ads: ['insert', 'splash', 'feed'],
  fetch: () => import('../sdk/android/controllers.ts'),
};

export const channels: Record<ChannelName, Channel> = {
  WECHAT_GAME: { ads: ['insert'], fetch: () => import('../sdk/wx/controllers.ts') },
  BAIDU_GAME: {},
  QQ_MINI: { ads: ['insert', 'gamebox'] },
  TOUTIAO: {},
  NV_ANDROID_NORMAL: android,
  NV_ANDROID_SIX_K_PLAY: android,
  NV_ANDROID_LUMO_BOX: android,
  NV_ANDROID_YIYU: android,
  NV_ANDROID_LING_YOU: android,
  NV_ANDROID_TAPTAP: android,
  NV_ANDROID_MTG: android,
  NV_ANDROID_YLH: android,
  NV_ANDROID_OPPO: android,
  NV_ANDROID_VIVO: android,
  NV_ANDROID_XIAOMI: android,
  NV_ANDROID_KS: android,
  NV_IPHONE: { fetch: () => import('../sdk/ios/controllers.ts') },
  OPPO_GAME: { ads: ['insert'] },
  VIVO_GAME: { ads: ['insert'] },
  XIAOMI_GAME: { ads: ['insert'] },
  H5_QTT: {},
  APPLINK_QTT: {},
  H5_KS: {},
  H5_4399: {},
  H5_MOLI: {},
  H5_ZHANG_YU: {},
  H5_UC: {},
  SINA: {},
};

/** Each copy brings its own units, such as AD_WECHAT_GAME_VIDEO. */
function adUnits(name: ChannelName, { ads = [] }: Channel): AdUnits {
  const unit = (form: string) => setting(`AD_${name}_${form.toUpperCase()}`);
  const types = {
    insert: cst.InsertADType.NORMAL,
    splash: cst.SplashADType.NORMAL,
    feed: cst.FeedADType.NORMAL,
    gamebox: cst.GameboxADType.NORMAL,
  };
  return {
    default_vid: unit('video'),
    default_bid: unit('banner'),
    [cst.VideoADType.NORMAL]: unit('video'),
    [cst.BannerADType.NORMAL]: unit('banner'),
    ...Object.fromEntries(ads.map((form) => [types[form], unit(form)])),
  };
}

/** The runtimes by the global object of each; `wx` stands last, since others bring it as well. */
const RUNTIMES: Partial<Record<string, ChannelName>> = {
  qq: 'QQ_MINI',
  tt: 'TOUTIAO',
  swan: 'BAIDU_GAME',
  wx: 'WECHAT_GAME',
};
const QUICK_GAMES: Partial<Record<string, ChannelName>> = {
  oppo: 'OPPO_GAME',
  vivo: 'VIVO_GAME',
  xiaomi: 'XIAOMI_GAME',
};

function runtime(): ChannelName | undefined {
  const { qg } = globalThis as { qg?: { getProvider?(): string } };
  if (qg) return QUICK_GAMES[qg.getProvider?.().toLowerCase() ?? ''];
  const known = Object.keys(RUNTIMES).find((name) => name in globalThis);
  if (known) return RUNTIMES[known];
  if (!globalThis.host) return undefined;
  // An iPad presents itself as a Mac.
  return /iphone|ipad|macintosh/i.test(navigator.userAgent) ? 'NV_IPHONE' : 'NV_ANDROID_NORMAL';
}

/** None for a browser: the development channel. */
export function channelOf(build: Build): ChannelName | undefined {
  if (build === 'dev') return runtime();
  if (!Object.hasOwn(channels, build)) throw new Error(`CHANNEL: there is no "${build}"`);
  return build;
}

/** To be done before the first scene, which starts the game at once. */
export async function openChannel(build = BUILD): Promise<void> {
  const name = channelOf(build);
  const channel = name && channels[name];
  try {
    if (channel?.fetch) channel.controllers = (await channel.fetch()).controllers;
  } catch (error) {
    console.error('[openChannel]', error);
  }
}

export function controllersOf(name: ChannelName | undefined): SdkMgrConfig {
  const channel = name ? channels[name] : development;
  return channel.controllers?.(name ? adUnits(name, channel) : {}) ?? { platformToolsCtrler: new PageTools() };
}
