import type { Node } from '../../../../../engine/node.ts';
import type {
  AcceleType,
  BannerADType,
  FeedADType,
  GuideType,
  InsertADType,
  SplashADType,
  VideoADType,
} from './kinds.ts';

export enum VideoADFailCode {
  NOT_SUPPORT,
  NOT_READY,
  UNKNOW_TYPE,
  NOT_COMPLITE,
  AD_ERROR,
}

export enum ChannelType {
  NORMAL,
}

/** Without a message the video was watched to its end, whatever the code; otherwise the player may read it. */
export type VideoResult = (message?: string | null, code?: VideoADFailCode) => void;

/** Without a message it was shared; some channels tell to which group. */
export type ShareResult = (message?: string, group?: string) => void;

export interface LoginRecord {
  token?: string;
  is_new?: number | string;
  open_id?: string;
  user_id?: string | number;
}

export interface ShareOptions {
  title?: string;
  imageUrl?: string;
  query?: string;
  /** Becomes `query` when there is none. */
  queryObj?: Record<string, string | number>;
}

export interface ILoginCtrler {
  /** May answer much later, or never. */
  login(done: (record?: LoginRecord | null) => void, extra?: unknown): void;
}

export interface IShareCtrler {
  share(options: ShareOptions | undefined, done: ShareResult, extra?: unknown): void;
}

/** Counts an ad in place of the main game, where the channel counts them. */
export interface AdSteps {
  asked(): void;
  begun(): void;
  watched(): void;
  left?(): void;
}

export type BannerResult = (message?: string) => void;
export type BannerStyle = Record<string, number>;

/** A banner that its caller looks after. */
export interface Banner {
  show(): void;
  hide(): void;
  dispose(): void;
  onLoad(loaded: () => void): void;
  onError(failed: () => void): void;
}

export interface IADCtrler {
  /** Type of the latest video asked for, where the channel tells it. */
  rewardVideoType?: VideoADType;
  /** Answers once. */
  showVideoAD(done: VideoResult, type: VideoADType, steps?: AdSteps): void;
  /** Has a video at hand before it is asked for. */
  loadVideoAD?(type: VideoADType): void;
  showBannerAd_withNode(type: BannerADType, node: Node, done?: BannerResult): void;
  showBannerAd_withStyle(type: BannerADType, style?: BannerStyle, done?: BannerResult): void;
  createBannerAd?(...what: [unknown?, unknown?, unknown?]): Banner | undefined;
  canShowVideoAD?(): boolean;
  canShowBanner?(): boolean;
  showInsertAd?(type: InsertADType, steps?: AdSteps): void;
  showSplashAd?(type: SplashADType): void;
  hideBannerAd?(): void;
  destoryBannerAd?(): void;
  showMoreGameBtn?(node: Node): void;
  hideMoreGameBtn?(): void;
  showFeedAd?(type: FeedADType, node?: Node): void;
  hideFeedAd?(): void;
  /** Calls back once there is a box of other games, which may be never. */
  loadGameBox?(done: () => void): void;
  showGameBox?(): void;
  showAddToMyGameGuide?(type: GuideType): void;
  setUnit?(type: string, id: string): void;
  setBannerId?(id: string): void;
  setVideoId?(id: string): void;
  setInsertId?(id: string): void;
  setFeedId?(id: string): void;
}

/** What a shared film comes with. */
export interface FilmWords {
  title: string;
  imageUrl?: string;
  /** Others are challenged to film the same. */
  topic?: string;
}

/** Films what is played, so that it can be shared. */
export interface Recorder {
  /** A film ends by itself after so many seconds. */
  start(longest?: number): void;
  stop(filmed?: (path: string, seconds: number) => void): void;
  share(done: (shared: 1) => void, failed?: () => void, words?: FilmWords): void;
  /** Marks a moment, so many seconds around now. Of a film with such moments only these are shared. */
  clip(before: number, after: number): void;
  /** There is a film that earns a key when it is shared. */
  readonly worthSharing: boolean;
}

/** What one channel has and others don't. */
export interface IChannelCtrler {
  readonly data?: unknown;
  readonly recorder?: Recorder;
  /** Called once, when the first scene stands. */
  greet?(): void;
  /** Fills the channel's own menu, from which the game can be shared at any time. */
  fillShareMenu?(content: () => ShareOptions): void;
}

export interface IPlatformToolsCtrler {
  /** Opens the customer service. */
  showKefu?(): void;
  showImage?(image: string): void;
  jumpApp?(appId: string, ...more: unknown[]): void;
  setClipboardData?(text: string): void;
  /** Tells each change of the gesture until the watch is stopped. */
  addAccelerometerEvent?(gesture: AcceleType, tell: (on: boolean) => void): void;
  stopAccelerometerEvent?(): void;
}
