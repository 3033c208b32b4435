import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { AppConfig } from '../config/AppConfig.ts';
import { LogUtils } from '../utils/LogUtils.ts';
import { eServerId } from './PlatformDefine.ts';
import { getUserInfo, silentLogin } from './sdk/account.ts';
import { BaseSDK } from './sdk/BaseSDK.ts';
import { ChannelSDK } from './sdk/ChannelSDK.ts';
import { BaseServer } from './server/BaseServer.ts';

/** Platform ids by global object name. Order matters, because some platforms define several of these objects. */
const RUNTIMES = { tt: 'tt', qq: 'qq', swan: 'bd', wx: 'wx' };

function channelId(): string | undefined {
  const known = Object.entries(RUNTIMES).find(([name]) => name in globalThis);
  return known?.[1] ?? (fw.isANDROID ? 'android' : undefined);
}

export class Platform {
  private static made: Platform | null = null;
  static get instance(): Platform {
    Platform.made ??= new Platform();
    return Platform.made;
  }
  /** Only for tests. */
  static clear(): void {
    Platform.made = null;
  }

  readonly sdk: BaseSDK;
  server = new BaseServer();
  /** For development: video ads count as watched without being shown. */
  adTest = false;
  private _canShowAd = true;

  constructor() {
    LogUtils.info(`sdk init! platformID: ${AppConfig.platformId}`);
    AppConfig.platformId = channelId() ?? AppConfig.platformId;
    this.sdk = fw.sdk ? new ChannelSDK(() => this.server.shareList) : new BaseSDK();
    if (AppConfig.getAppConfig.server === eServerId.Lumo) this.connectServer();
  }

  private async connectServer(): Promise<void> {
    const { Lumo } = await import('./server/Lumo.ts');
    this.server = new Lumo();
  }

  /** Logs in without a prompt, then turns on sharing in the platform's menu. */
  async silentLogin(): Promise<string> {
    const known = await silentLogin();
    this.sdk.showShareMenu();
    this.sdk.onShareAppMessage();
    return known;
  }
  readonly getUserInfo = getUserInfo;
  async authLogin(): Promise<object> {
    await this.silentLogin();
    return this.getUserInfo();
  }

  get getIsWeChat(): boolean {
    return AppConfig.platformId === 'wx';
  }
  get getIsByteDance(): boolean {
    return AppConfig.platformId === 'tt';
  }
  get getAppName(): string {
    return AppConfig.getAppConfig.appName;
  }

  showRewardVideo(done: () => void, failed: () => void): void {
    if (this.adTest) done();
    else if (this._canShowAd) this.sdk.showRewardVideo(done, failed);
    else failed();
  }
  showBannerAd(): void {
    if (this._canShowAd) this.sdk.showBannerAd();
  }
  /** If `all` is true, hides the banner even if another view still needs it. */
  hideBannerAd(all = false): void {
    if (this._canShowAd) this.sdk.hideBannerAd(all);
  }
  showFullAd(): void {
    if (this._canShowAd) this.sdk.showFullAd();
  }
  /** Turns all ads off or, if they are off, on again. */
  stopAllAd(): void {
    this.sdk.hideBannerAd(true);
    this._canShowAd = !this._canShowAd;
  }
}
