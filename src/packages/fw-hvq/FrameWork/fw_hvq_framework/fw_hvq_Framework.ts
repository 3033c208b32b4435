import { NetMgr, type NetMgrConfig } from './net/fw_hvq_NetMgr.ts';
import { HttpHelper } from './net/util/fw_hvq_HttpHelper.ts';
import { SdkMgr, type SdkMgrConfig } from './sdk/fw_hvq_SdkMgr.ts';
import type { BlackBoard } from './util/fw_hvq_BlackBoard.ts';
import type { LocalStorageObject } from './util/fw_hvq_LocalStorageObject.ts';
import { Util } from './util/fw_hvq_Util.ts';

export enum Platform {
  UNKNOWN,
  WECHAT_GAME,
  BAIDU_GAME,
  QQ_MINI,
  NV_ANDROID_NORMAL,
  NV_ANDROID_SIX_K_PLAY,
  NV_ANDROID_LUMO_BOX,
  NV_ANDROID_YIYU,
  NV_ANDROID_LING_YOU,
  NV_ANDROID_TAPTAP,
  NV_ANDROID_MTG,
  NV_ANDROID_YLH,
  NV_ANDROID_OPPO,
  NV_ANDROID_VIVO,
  NV_ANDROID_XIAOMI,
  NV_ANDROID_KS,
  NV_IPHONE,
  BS_ANDROID,
  BS_IPHONE,
  TOUTIAO,
  H5_4399,
  OPPO_GAME,
  H5_QTT,
  APPLINK_QTT,
  H5_MOLI,
  H5_UC,
  SINA,
  H5_ZHANG_YU,
  H5_KS,
  VIVO_GAME,
  XIAOMI_GAME,
}
/** Platforms for which there are builds. */
export type ChannelName = Exclude<keyof typeof Platform, 'UNKNOWN' | 'BS_ANDROID' | 'BS_IPHONE'>;

export interface FrameworkConfig {
  platform?: Platform;
  netMgrConfig: NetMgrConfig;
  sdkMgrConfig: SdkMgrConfig;
  bbConfig: { extendPropertys: BlackBoard };
}

/** Values that persist between sessions. The game adds its own by extending this interface. */
export interface LocalStorageData {
  readonly isRedbagPlayer: LocalStorageObject<boolean | null>;
}

const P = Platform;
const ALL = Object.values(P).filter((one) => typeof one === 'number');
const but = (...without: Platform[]) => ALL.filter((one) => !without.includes(one));

const androids = ALL.filter((one) => P[one].startsWith('NV_ANDROID_'));

/** Platforms on which each flag is true. `undefined` stands for development in a browser. */
const FLAGS = {
  isUnkown: [undefined],
  isWxLike: [P.WECHAT_GAME, P.BAIDU_GAME, P.TOUTIAO, P.QQ_MINI],
  isNative: [...androids, P.NV_IPHONE],
  isWX: [P.WECHAT_GAME],
  isBD: [P.BAIDU_GAME],
  isQQ: [P.QQ_MINI],
  isIOS: [P.NV_IPHONE],
  isANDROID: androids,
  isANDROID_NORMAL: [P.NV_ANDROID_NORMAL],
  isANDROID_SIX_K_PLAY: [P.NV_ANDROID_SIX_K_PLAY],
  isANDROID_LUMO_BOX: [P.NV_ANDROID_LUMO_BOX],
  isANDROID_YIYU: [P.NV_ANDROID_YIYU],
  isANDROID_LING_YOU: [P.NV_ANDROID_LING_YOU],
  isANDROID_TAPTAP: [P.NV_ANDROID_TAPTAP],
  isANDROID_MTG: [P.NV_ANDROID_MTG],
  isANDROID_YLH: [P.NV_ANDROID_YLH],
  isANDROID_OPPO: [P.NV_ANDROID_OPPO],
  isANDROID_VIVO: [P.NV_ANDROID_VIVO],
  isANDROID_XIAOMI: [P.NV_ANDROID_XIAOMI],
  isANDROID_KS: [P.NV_ANDROID_KS],
  isTOUTIAO: [P.TOUTIAO],
  isZJTD: [P.TOUTIAO],
  isXIAOMI: [P.XIAOMI_GAME],
  isH5_4399: [P.H5_4399],
  isQTT: [P.H5_QTT, P.APPLINK_QTT],
  isH5_QTT: [P.H5_QTT],
  isAppLink_QTT: [P.APPLINK_QTT],
  isH5_UC: [P.H5_UC],
  isH5_MOLI: [P.H5_MOLI],
  isSINA: [P.SINA],
  isOPPO: [P.OPPO_GAME],
  isZHANGYU: [P.H5_ZHANG_YU],
  isH5_KS: [P.H5_KS],
  isVIVO: [P.VIVO_GAME],
  hasShareing: [undefined, ...but(P.OPPO_GAME, P.H5_QTT, P.H5_ZHANG_YU, P.VIVO_GAME)],
  /** True on platforms with a cloud save. */
  isNeedSyncLocal2Server: [P.H5_QTT, P.APPLINK_QTT, P.H5_KS],
  hasMryGame: [P.NV_ANDROID_KS, P.NV_IPHONE],
  // Always false, because this build doesn't support these platforms.
  isJKW: [],
  isANDROID_JKW: [],
  isDOUYIN_LITE: [],
  isANDROID_GAMEBOX: [],
} satisfies Record<string, (Platform | undefined)[]>;

type Flags = Readonly<Record<keyof typeof FLAGS, boolean>>;

class Channel {
  /** The current platform, or undefined during development in a browser. */
  pf?: Platform;

  constructor() {
    for (const [name, platforms] of Object.entries<(Platform | undefined)[]>(FLAGS)) {
      Object.defineProperty(this, name, { enumerable: true, get: () => platforms.includes(this.pf) });
    }
  }
}

/** The current platform and the services created at start-up. */
export class Framework extends (Channel as new () => Channel & Flags) {
  private static instance?: Framework;
  static get Instance(): Framework {
    Framework.instance ??= new Framework();
    return Framework.instance;
  }

  readonly Platform = Platform;
  readonly Util = Util;
  /** Level that unlocks the sea game. */
  newGame1UnlockLv = 15;
  /** Level that unlocks the rescue game. 10000 means never. */
  newGame2UnlockLv = 10000;

  bb!: BlackBoard;
  net!: NetMgr;
  sdk!: SdkMgr;
  lsd!: LocalStorageData;

  get isRedbagPlayer(): boolean {
    return this.lsd.isRedbagPlayer.value === true;
  }

  startUp(config: FrameworkConfig): void {
    console.log('[Framework][startUp]', config.platform);
    Object.assign(globalThis, { fw: this });
    this.pf = config.platform;
    this.bb = { ...config.bbConfig.extendPropertys };
    HttpHelper.Set({ isNative: this.isNative });
    this.net = new NetMgr(config.netMgrConfig);
    this.sdk = new SdkMgr(config.sdkMgrConfig);
    console.log('Platform', this.pf);
    for (const name of Object.keys(FLAGS)) console.log(name, this[name as keyof Flags]);
  }
}

export const fw = Framework.Instance;
