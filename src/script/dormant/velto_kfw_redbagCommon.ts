import { state } from '../common/state.ts';

interface LevelPacket {
  lv: number;
  money: number;
  lastLv: number;
}

const MONEY = [5, 5, 4, 3, 3, 3, 2, 2, 1, 2, 1, 1, 2, 2, 2, 3, 2, 2, 2, 5, 5];
const LEVELS = [10, 20, 40, 60, 90, 110, 130, 150, 170, 190];

/** Settings of the red packets and of the cash panel's countdown (in seconds). */
export const redbagCommon = {
  initTime: 172800,
  addTimeValue: 21600,
  redBagListInfo: MONEY.map((money, i) => ({ lv: LEVELS[i] ?? 20 * i, money })),
  dynamicAddInfo: { lv: 400, intervalLv: 20, money: 10 },

  /** Returns the red packet of `level`. If the level has none, returns the next packet. */
  getInfoByLevel(level: number): LevelPacket {
    const { redBagListInfo: rows, dynamicAddInfo: later } = redbagCommon;
    const index = rows.findIndex(({ lv }) => lv >= level);
    if (index >= 0) return { ...rows[index], lastLv: rows[index - 1]?.lv ?? 0 };
    const step = Math.floor((level - later.lv) / later.intervalLv) + 1;
    const lv = later.lv + later.intervalLv * step;
    return { lv, money: later.money * step, lastLv: lv - later.intervalLv };
  },

  checkGetRedbag: (level: number): boolean => redbagCommon.redBagListInfo.some(({ lv }) => lv === level),

  getCashLeftTimeText: (seconds: number): string =>
    [seconds / 3600, (seconds % 3600) / 60, seconds % 60]
      .map((part) => String(Math.floor(part)).padStart(2, '0'))
      .join(':'),
};

Object.assign(state, { redbagCommon });
