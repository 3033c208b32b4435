type Heard<T extends unknown[] = []> = (...what: T) => void;

export interface RewardedVideo {
  load(): unknown;
  show(): unknown;
  onClose(heard: Heard<[report?: { isEnded?: boolean }]>): void;
  offClose?(heard: Heard<[report?: { isEnded?: boolean }]>): void;
  onError(heard: Heard<[error: unknown]>): void;
  offError?(heard: Heard<[error: unknown]>): void;
}

export interface Interstitial {
  show(): unknown;
  onLoad(heard: Heard): void;
  offLoad?(heard: Heard): void;
}

/** In pixels of the window, from its upper left corner. */
export interface RuntimeStyle {
  left: number;
  top: number;
  width: number;
}

export interface BannerSize {
  width: number;
  height: number;
}

export interface RuntimeBanner {
  readonly style: RuntimeStyle;
  show(): unknown;
  hide(): void;
  destroy(): void;
  onLoad(heard: Heard): void;
  onError(heard: Heard<[error: unknown]>): void;
  onResize(heard: Heard<[size: BannerSize]>): void;
}

export interface ShareContent {
  title?: string;
  imageUrl?: string;
  query?: string;
}

interface Outcome {
  success?(): void;
  fail?(error?: unknown): void;
}

/** What the WeChat runtime can do; older ones lack some of it. */
interface WxRuntime {
  createRewardedVideoAd?(unit: { adUnitId: string }): RewardedVideo | undefined;
  createInterstitialAd?(unit: { adUnitId: string }): Interstitial | undefined;
  createBannerAd?(unit: { adUnitId: string; style: RuntimeStyle }): RuntimeBanner | undefined;
  shareAppMessage?(share: ShareContent & Outcome): void;
  onShareAppMessage?(content: () => ShareContent): void;
  aldOnShareAppMessage?(content: () => ShareContent): void;
  updateShareMenu?(menu: { withShareTicket: boolean }): void;
  setClipboardData?(what: { data: string } & Outcome): void;
  navigateToMiniProgram?(to: { appId: string; path?: string } & Outcome): void;
}

export const runtime = (): WxRuntime => (globalThis as { wx?: WxRuntime }).wx ?? {};

/** The runtime may refuse at once or later; nobody waits for it. */
export async function attempt(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (error) {
    console.warn('[wx]', error);
  }
}
