import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Phone } from './phone.ts';

type Game = Awaited<ReturnType<Phone['start']>>;

let phone: Phone;
let fw: Game['fw'];
let common: Game['common'];

beforeEach(async () => {
  phone = new Phone();
  ({ fw, common } = await phone.start());
  const { milestones } = await import('../../src/script/manager/milestones.ts');
  common.LvTipAllMap = milestones();
});
afterEach(() => vi.unstubAllGlobals());

test.each<{ days: Record<number, number>; today?: boolean; tomorrow: boolean; what: string }>([
  { days: {}, today: undefined, tomorrow: true, what: 'nothing claimed' },
  { days: { 1: 1, 2: 1 }, today: false, tomorrow: true, what: 'two days claimed' },
  { days: { 1: 1, 2: 2 }, today: true, tomorrow: true, what: 'a reward not claimed yet' },
  { days: { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1 }, today: false, tomorrow: false, what: 'all days claimed' },
])('the daily sign-in is offered on the right days with $what', async ({ days, today = true, tomorrow }) => {
  fw.lsd.signInState.value = days;
  fw.lsd.lastLoginDate.value = fw.Util.today();
  fw.bb.canSignIn.value = false;
  common.checkIfCanSignIn();
  expect(fw.bb.canSignIn.value).toBe(today);

  phone.date = new Date(2026, 0, 6, 0, 1);
  expect((await phone.start()).fw.bb.canSignIn.value).toBe(tomorrow);
});

test.each([
  [new Date(2026, 0, 4, 23, 59), true],
  [new Date(2026, 0, 5, 0, 1), false],
])('checkWeeHours tells whether midnight has passed since %s: %s', (time, passed) => {
  expect([common.checkWeeHours(time.getTime()), common.checkWeeHours(String(time.getTime()))]).toEqual([
    passed,
    passed,
  ]);
});

/** Returns the message that a new player gets after a level. */
function messageAfter(level: number): string {
  fw.lsd.clearLv.value = { [level]: 1 };
  common.currentLevel = level;
  return common.getLvForeshow();
}

test.each([
  [1, /^.{2}2关，可升级【小鬼头】$/],
  [3, /^我是小鬼头！智商100！$/],
  [4, /^.{2}4关，可升级学校【学前班】$/],
  [8, /^(再过1关|第10关)/],
  [9, /^下一关/],
  [10, /^恭喜你/],
  [11, /^.{2}2关，可招募【司马小光】$/],
  [13, /^.{2}5关，可升级【呆萌小弟弟】$/],
  [598, /^$/],
])('a new player gets the right message after level %i', (level, line) => {
  common.isAuditing = 0;
  expect(messageAfter(level)).toMatch(line);
});

test('the message announces a treasure; in replayed levels and app reviews it is a proverb', () => {
  common.isAuditing = 0;
  common.lauchConfig.winbox = 'all';
  expect(messageAfter(13)).toBe('再闯1关，可得钥匙礼包!');
  common.currentLevel = 1;
  const proverb = common.getLvForeshow();
  common.isAuditing = 1;
  expect([proverb, messageAfter(13)].filter((line) => /\d关|^$/.test(line))).toEqual([]);
});
