import { cst } from '../config/GameConst.ts';
import type { AdUnits, ChannelSetup } from '../startup/channels.ts';

/** Ads that need a unit for each type. The units are private because controllers are logged. */
export class UnitAdCtrler {
  readonly #idDict: AdUnits;
  protected readonly hasOwnBanner: boolean;

  constructor({ units, hasOwnBanner }: ChannelSetup) {
    this.#idDict = { ...units };
    this.hasOwnBanner = hasOwnBanner;
  }

  /** The ad unit for a type; empty where the build has none. */
  protected unitOf(type: string, standard: 'default_vid' | 'defaultv' | 'default_bid' | '' = ''): string {
    return this.#idDict[type] || this.#idDict[standard] || '';
  }

  setBannerId(id: string): void {
    if (!this.hasOwnBanner) this.setUnit(cst.BannerADType.NORMAL, id);
  }
  setVideoId(id: string): void {
    this.setUnit(cst.VideoADType.NORMAL, id);
  }
  setInsertId(id: string): void {
    this.setUnit(cst.InsertADType.NORMAL, id);
  }
  setFeedId(id: string): void {
    this.setUnit(cst.FeedADType.NORMAL, id);
  }

  /** Whoever has no unit of their own sends an empty text. */
  setUnit(type: string, id: string): void {
    if (id) this.#idDict[type] = id;
  }
}
