import { beforeEach, describe, expect, test, vi } from 'vitest';
import { GameLogEvent, Player } from '../../src/cbtx/common/EventDefine.ts';
import { Data } from '../../src/cbtx/core/mvcs/Data.ts';
import { PlayerCtrl } from '../../src/cbtx/game/player/PlayerCtrl.ts';
import { SkinCtrl } from '../../src/cbtx/game/skin/SkinCtrl.ts';
import { Manager } from '../../src/cbtx/manager/Manager.ts';
import { Platform } from '../../src/cbtx/platform/Platform.ts';
import { TimeUtils } from '../../src/cbtx/utils/TimeUtils.ts';
import { clock } from '../../src/engine/clock.ts';
import { bus } from '../../src/engine/events.ts';
import { game } from '../../src/engine/headless.ts';
import { storage } from '../../src/engine/storage.ts';
import { common } from '../../src/script/velto_kfw_Common.ts';

const KEY = '1_炽冰脱险__PlayerData';
const DAY = 86_400_000;

async function begin(stored?: string): Promise<void> {
  game.reset();
  Manager.clear();
  Platform.clear();
  storage.clear();
  if (stored) storage.set(KEY, stored);
  Manager.start();
  await game.run(0.1);
}

beforeEach(() => begin());

test.each([
  ['nothing', '', { level: 1, key: 0 }, [1, 2]],
  ['a part of a record', '{"_level":7,"items":{"0":1,"2":1}}', { level: 7, key: 0 }, [1]],
  ['no JSON', '{"_level":7', { level: 1, key: 0 }, [1, 2]],
  ['wrong values', '{"_level":"x","_key":null,"items":5,"other":1}', { level: 1, key: 0 }, [1, 2]],
])('a run begins with %s stored', async (_, stored, values, skins) => {
  await begin(stored);
  expect(PlayerCtrl.data.vo).toMatchObject(values);
  expect(SkinCtrl.data.skinIDPool).toEqual(skins);
});

test("the player's record has five members, the others have none", () => {
  Data.saveAllData();
  const stored = '{"_level":1,"_key":0,"rewardBubbleNum":0,"curUseSkinID":0,"items":{"0":1}}';
  expect(storage.get(KEY)).toBe(stored);
  expect(storage.get(KEY.replace('Player', 'Result'))).toBe('{}');
});

test('days of a run are counted at midnight', () => {
  const { vo } = PlayerCtrl.data;
  const days: [number, boolean][] = [];
  for (const wait of [0, 3_600_000, DAY]) {
    clock.origin += wait;
    bus.emit(Player.Login);
    days.push([vo.loginDay, vo.isNewUser]);
  }
  expect(days).toEqual([
    [1, true],
    [1, true],
    [2, false],
  ]);
});

describe('statistics', () => {
  const money = { Level: 12, MoneyType: '钥匙', MoneyLeft: 3 };
  test.each([
    [
      GameLogEvent.GameMoneyFLowLog,
      { pos: 2202, num: -2 },
      'MoneyFLow',
      { ...money, ChangeNum: 2, AddOrReduce: 0, Reason: 2202 },
    ],
    [GameLogEvent.GameMoneyFLowLog, {}, 'MoneyFLow', { ...money, ChangeNum: 1, AddOrReduce: 1, Reason: 1301 }],
    [GameLogEvent.GameAdPath, { pos: 103 }, 'AdPath', { Level: 12, Position: 103, AdType: 1 }],
    [GameLogEvent.GameAdGainLog, { pos: 1310 }, 'AdGain', { Level: 12, Position: 1310, AdType: 2, GainID: 2 }],
    [
      GameLogEvent.GameBtnVideoShow,
      { pos: 1311 },
      'adBtnShow',
      { adType: 3, position: '奇想博士激励视频', scene: 1311 },
    ],
  ])('%s with %o', (event, payload, name, record) => {
    const sent = vi.spyOn(common, 'subEventKS').mockImplementation(() => {});
    Object.assign(PlayerCtrl.data.vo, { level: 12, key: 3 });
    bus.emit(event, payload);
    expect(sent.mock.calls).toEqual([[name, record]]);
    sent.mockRestore();
  });
});

test('times as text', () => {
  const { instance } = TimeUtils;
  expect([0, 3725, 360_000].map((seconds) => instance.secondFormat1(seconds))).toEqual([
    '00:00:00',
    '01:02:05',
    '100:00:00',
  ]);
  expect(instance.secondFormat1(3725, 2)).toBe('02:05');
  expect(instance.timestamp2date(instance.date2timestamp('2026-01-05 08:09:10'))).toEqual([2026, 1, 5, 8, 9, 10]);
});
