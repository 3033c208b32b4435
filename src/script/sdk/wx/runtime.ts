type Heard<T extends unknown[] = []> = (...what: T) => void;

export interface CloseReport {
  /** The video was watched to its end. */
  isEnded?: boolean;
}

export interface RewardedVideo {
  load(): unknown;
  show(): unknown;
  onLoad?(heard: Heard): void;
  onClose(heard: Heard<[report?: CloseReport]>): void;
  offClose?(heard: Heard<[report?: CloseReport]>): void;
  onError(heard: Heard<[error: unknown]>): void;
  offError?(heard: Heard<[error: unknown]>): void;
}

interface Interstitial {
  load?(): unknown;
  show(): unknown;
  onLoad(heard: Heard): void;
  offLoad?(heard: Heard): void;
  onClose?(heard: Heard): void;
  onError?(heard: Heard<[error: unknown]>): void;
  offError?(heard: Heard<[error: unknown]>): void;
  destroy?(): void;
}

/** Place and size in pixels of the window, from its upper left corner. */
export interface RuntimeStyle {
  left: number;
  top: number;
  width: number;
}

export interface BannerSize {
  width: number;
  height: number;
}

/** A banner that finds its place by itself has neither a style nor sizes to tell. */
export interface PlacedBanner {
  show(): unknown;
  hide(): void;
  destroy(): void;
  onLoad(heard: Heard): void;
  onError(heard: Heard<[error: unknown]>): void;
}

export interface RuntimeBanner extends PlacedBanner {
  readonly style: RuntimeStyle;
  onResize(heard: Heard<[size: BannerSize]>): void;
}

/** A shelf with other games. */
export interface AppBox {
  load(): unknown;
  show(): unknown;
}

interface ShareContent {
  title?: string;
  imageUrl?: string;
  query?: string;
}

interface Outcome {
  success?(made?: { shareTickets?: string[] }): void;
  fail?(error?: unknown): void;
}

/** The name by which an ad is made. */
export interface Unit {
  adUnitId?: string;
  posId?: string;
  appSid?: string;
}

/** What the WeChat runtime and those made after it can do; each lacks some of it. */
interface WxRuntime {
  createRewardedVideoAd?(unit: Unit): RewardedVideo | undefined;
  createInterstitialAd?(unit: Unit): Interstitial | undefined;
  createInsertAd?(unit: Unit): Interstitial | undefined;
  createBannerAd?(how: Unit & { style?: object }): RuntimeBanner | undefined;
  createAppBox?(unit: Unit): AppBox | undefined;
  shareAppMessage?(share: ShareContent & Outcome): void;
  onShareAppMessage?(content: () => ShareContent): void;
  aldOnShareAppMessage?(content: () => ShareContent): void;
  updateShareMenu?(menu: { withShareTicket: boolean }): void;
  showShareMenu?(menu: { withShareTicket: boolean }): void;
  hideShareMenu?(how: object): void;
  openCustomerServiceConversation?(how: object): void;
  previewImage?(what: { urls: string[] }): void;
  setClipboardData?(what: { data: string } & Outcome): void;
  navigateToMiniProgram?(to: { appId: string; path?: string } & Outcome): void;
  stopAccelerometer?(how: object): void;
  getScreenBrightness?(ask: { success(answer: { value: number }): void }): void;
  getSystemInfoSync?(): { system?: string; platformVersionCode?: number; screenWidth?: number };
}

/** Most other runtimes answer to `wx` as well. */
const NAMES = ['wx', 'qq', 'tt', 'swan', 'qg', 'uc'];

export function runtime(): WxRuntime {
  const all = globalThis as object as Partial<Record<string, WxRuntime>>;
  return NAMES.map((name) => all[name]).find(Boolean) ?? {};
}

/** The runtime may refuse at once or later; nobody waits for it. */
export async function attempt(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (error) {
    console.warn('[wx]', error);
  }
}
