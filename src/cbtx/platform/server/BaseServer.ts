import { TimeUtils } from '../../utils/TimeUtils.ts';

export interface ShareInfo {
  title: string;
  image: string;
}

/** Feature switches with fixed values, for use without a game service. */
export class BaseServer {
  shareList: ShareInfo[] = [];

  /** Passes `done` the server's time in seconds; without a server, the local time. */
  getServerTime(done: (seconds: number) => void): void {
    done(TimeUtils.instance.getLocalTime());
  }
  getIsOpenFull(): boolean {
    return true;
  }
  getStartFullAd(): number {
    return 5;
  }
  getSpaceFullAd(): number {
    return 5;
  }
  getAppName(): string {
    return '';
  }
  getIsShowAppName(): boolean {
    return false;
  }
  getIsAuditing(): boolean {
    return false;
  }
  getStartChangeButtonPosLevel(): number {
    return 3;
  }
  getSpaceChangeButtonPosLevel(): number {
    return 6;
  }
  /** Tells `done` whether the result screen offers sharing instead of a video ad. */
  getIsOpenShare(done: (open: boolean) => void): void {
    done(false);
  }
  getIsOpen(_key: string): boolean {
    return true;
  }
  getIsOpenBoom(): boolean {
    return this.getIsOpen('boom');
  }
  getIsOpenBox(): boolean {
    return this.getIsOpen('box');
  }
  getSwitchConfig(done: (switches: Record<string, unknown>) => void): void {
    done({});
  }
  getShareConfig(done: (entries: ShareInfo[]) => void): void {
    done(this.shareList);
  }
}
