import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { channel, cleared, phoneWith, visit } from './visit.ts';

beforeEach(() => {
  channel.reset();
  vi.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

type Visited = Awaited<ReturnType<typeof visit>>;

const watched = (): boolean => channel.asked.length > 0;
const atOnce = (): boolean => true;

interface Case {
  what: string;
  prepare?(all: Visited): Promise<void>;
  act(all: Visited): unknown;
  earned(): boolean;
  keys: [before: number, after: number];
  levels: [before: number, after: number];
}

test.each<Case>([
  {
    what: 'a video that gives a key',
    act: ({ game }) => game.tap('getKeyBtn'),
    earned: watched,
    keys: [3, 4],
    levels: [3, 3],
  },
  {
    what: 'a video that gives a treasure',
    async prepare({ game, common, pass }) {
      common.lauchConfig.winbox = 'all';
      await pass();
      await game.run(19);
    },
    act: ({ game }) => game.tap('treasureVideo'),
    earned: watched,
    keys: [3, 4],
    levels: [4, 4],
  },
  {
    what: 'a video for the daily sign-in',
    async prepare({ game, pass }) {
      await pass();
      await game.tap('successUI/content/arrNode/taskBtn');
      await game.run(0.5);
    },
    act: ({ game }) => game.tap('$videoGet1Btn'),
    earned: watched,
    keys: [3, 5],
    levels: [4, 4],
  },
  {
    what: 'a skipped level',
    async prepare({ game }) {
      await game.tap('skipBtnNode');
      await game.run(0.5);
    },
    act: ({ game }) => game.tap('skipBtn'),
    earned: atOnce,
    keys: [3, 1],
    levels: [3, 4],
  },
  {
    what: 'a right answer',
    act: ({ bus }) => bus.emit('game_success1'),
    earned: atOnce,
    keys: [3, 3],
    levels: [3, 4],
  },
])('$what counts exactly once, no matter when the page is closed', async ({ prepare, act, earned, keys, levels }) => {
  const phone = phoneWith({ clearLv: cleared(3), unlockGrowthLineLv: { 4: 1 } });
  const all = await visit(phone, 'cogito_game', 4);
  await prepare?.(all);
  const moments = new Map([[JSON.stringify([0, [...phone.disk]]), 0]]);
  await act(all);
  for (let i = 0; i < 300; i++) {
    const stage = Number(earned());
    moments.set(JSON.stringify([stage, [...phone.disk]]), stage);
    await all.game.run();
  }
  expect(new Set(moments.values())).toEqual(new Set([0, 1]));

  for (const [moment, stage] of moments) {
    const next = phoneWith();
    for (const [key, value] of JSON.parse(moment)[1]) next.disk.set(key, value);
    const { fw, keyCount } = await visit(next, 'cogito_splash');
    expect([keyCount(), Object.keys(fw.lsd.clearLv.value).length]).toEqual([keys[stage], levels[stage]]);
  }
});

test.each([
  { what: 'a skipped level', open: 'skipBtnNode', buy: 'skipBtn' },
  { what: 'a hint', open: 'tipBtnNode', buy: '$useKeyBtn' },
])('with a full storage, neither $what nor its price in keys is saved', async ({ open, buy }) => {
  const phone = phoneWith({ clearLv: cleared(29), keyCount: 5 });
  const { game, keyCount } = await visit(phone, 'cogito_game', 30);
  const { disk } = phone;
  const size = () => [...disk].reduce((sum, [key, value]) => sum + key.length + value.length, 0);
  const full = size();
  disk.set = (key, value) => {
    const before = disk.get(key);
    Map.prototype.set.call(disk, key, value);
    if (size() <= full) return disk;
    if (before === undefined) disk.delete(key);
    else Map.prototype.set.call(disk, key, before);
    throw new Error('full');
  };
  await game.tap(open);
  await game.run(0.5);
  await game.tap(buy);
  await game.run(0.5);
  expect(keyCount()).toBe(3);
  const { fw } = await visit(phone, 'cogito_start');
  const { clearLv, keyCount: keys, unlockTips1Lv } = fw.lsd;
  expect([Object.keys(clearLv.value).length, keys.value, unlockTips1Lv.value]).toEqual([29, 5, {}]);
});
