import { clock } from '../../../engine/clock.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { getMaxPassedLevelInNormalMode } from '../../common/progress.ts';
import { cst } from '../../config/GameConst.ts';
import { lastReachedRow } from './reward-table.ts';

interface RedPacket {
  level: number;
  /** In yuan. */
  money: number;
  title: string;
}

const MONEY: Record<number, number> = {
  10: 5,
  20: 5,
  40: 4,
  60: 3,
  90: 3,
  110: 3,
  130: 2,
  150: 2,
  170: 1,
  190: 2,
  200: 1,
  220: 1,
  240: 2,
  260: 2,
  280: 2,
  300: 3,
  320: 2,
  340: 2,
  360: 2,
  380: 5,
  400: 5,
  601: 0,
};
const MAX_BOXES = 9;

/** Money rewards ("red packets") for levels and coin boxes. Only the debug panel opens screens that show them. */
export class redBagCtrler {
  showType: (typeof cst.RedbagShowType)[keyof typeof cst.RedbagShowType] = cst.RedbagShowType.INFO;
  /** Seconds from one coin box to the next. */
  _getCoinInterval = 300;
  private since = clock.elapsed;

  private readonly rows: RedPacket[] = Object.entries(MONEY).map(([level, money]) => ({
    level: Number(level),
    money,
    title: `第${level}关红包`,
  }));

  /** Number of coin boxes that the player can open. */
  get _coinCount(): number {
    const { currentRedbagCoinCount: boxes } = fw.lsd;
    const come = Math.floor((clock.elapsed - this.since) / (this._getCoinInterval * 1000));
    if (come > 0) {
      boxes.value = Math.min(MAX_BOXES, boxes.value + come);
      this._reset();
    }
    return boxes.value;
  }

  _reset(): void {
    this.since = clock.elapsed;
  }

  getCompletedLevel(): number {
    return getMaxPassedLevelInNormalMode();
  }

  getRewardInfo(): readonly RedPacket[] {
    return this.rows;
  }

  getNextTargetInfo(): RedPacket | undefined {
    return this.rows.find(({ level }) => level > this.getCompletedLevel());
  }

  getCashMoney(): number {
    return fw.lsd.cashMoney.value;
  }

  setCashMoney(won: number): void {
    const { cashMoney } = fw.lsd;
    cashMoney.value = Math.round((cashMoney.value + won) * 100) / 100;
  }

  /** Adds the money for a level or a coin box, depending on `showType`. */
  updateRedbagData(): number {
    const isBox = this.showType === cst.RedbagShowType.COIN;
    const money = isBox ? this.openBox() : (lastReachedRow(this.rows, this.getCompletedLevel())?.money ?? 0);
    this.setCashMoney(money);
    return money;
  }

  private openBox(): number {
    const { getCoinRedbagCount: opened, currentRedbagCoinCount: boxes } = fw.lsd;
    boxes.value = Math.max(0, this._coinCount - 1);
    opened.value++;
    return opened.value % 2 ? 0.6 : 0.4;
  }
}
