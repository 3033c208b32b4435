import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Phone } from './phone.ts';

type Game = Awaited<ReturnType<Phone['start']>>;

let fw: Game['fw'];
let common: Game['common'];
let line: Game['common']['growthLineCommon'];

beforeEach(async () => {
  ({ fw, common } = await new Phone().start());
  line = common.growthLineCommon;
});
afterEach(() => vi.unstubAllGlobals());

/** Solves a level, and adds its new schools and students. */
function pass(level: number) {
  fw.cls.lvIndex.jumpToLv(level);
  const found = { school: line.addRoomWaiting(level), student: line.addStudentWaiting(level) };
  common.saveLevelInfo();
  return found;
}
function passAll(from: number, to: number): void {
  for (let level = from; level <= to; level++) pass(level);
}
const seated = () => line.growthLineStudentSeatList.map(({ studentId }) => studentId);
const recruitAll = () => {
  while (line.growthLineStudentWaitingForGetArr.length) line.deleteStudentWaitingByStudentId(-1);
};

test.each([
  { cleared: 0, title: 0, says: /^.{2}3关，可升级【小鬼头】$/ },
  { cleared: 2, title: 0, says: /^.{2}1关，可升级【小鬼头】$/ },
  { cleared: 3, title: 1, says: /^.{2}15关，可升级【呆萌小弟弟】$/ },
  { cleared: 572, title: 18, says: /^.{2}1关，可升级【宇宙首脑】$/ },
  { cleared: 573, title: 19, says: /^$/ },
])('a player with $cleared cleared levels has title number $title', ({ cleared, title, says }) => {
  fw.lsd.clearLv.value = cleared ? { [cleared]: 1 } : {};
  expect(common.getCurrentTitle()).toBe(title);
  expect(line.getlevelupForeshow()).toMatch(says);
});

test('a new school becomes the current one only when the player moves in', () => {
  const school = () => Object.values(line.getCurGrowthLineRoomTitle());
  passAll(1, 25);
  expect(school()).toEqual(['幼儿园', 1]);
  line.deleteRoomWaiting();
  expect(school()).toEqual(['学前班', 2]);
  line.deleteRoomWaiting();
  expect(school()).toEqual(['阳光小学', 3]);
  expect(pass(8).school).toBe(false);
  expect(school()).toEqual(['阳光小学', 3]);
});

test('a level that is solved twice adds its school and its student only once', () => {
  passAll(1, 32);
  expect([line.addRoomWaiting(53), line.addRoomWaiting(53)]).toEqual([true, false]);
  expect([line.addStudentWaiting(33), line.addStudentWaiting(33)]).toEqual([true, false]);
  line.deleteStudentWaitingByStudentId(2);
  expect(line.addStudentWaiting(33)).toBe(false);
});

test('if all seats are taken, a new student gets the second seat, and the replaced student is kept', () => {
  for (let id = 101; id <= 110; id++) line.addVideoStudent(id);
  pass(13);
  expect(line.deleteStudentWaitingByStudentId(1)).toEqual({ replace: true, replaceStudentId: 101, toSeatIndex: 1 });
  expect(seated()).toEqual([0, 1, 102, 103, 104, 105, 106, 107, 108, 109, 110]);
  expect(line.checkInStudentGetArrByStudentId(101)).toBe(true);
  expect(line.deleteStudentWaitingByStudentId(1).toSeatIndex).toBe(-1);
});

test('the last student takes the recruit seat, which returns when a student is removed', () => {
  passAll(1, 592);
  recruitAll();
  expect([seated()[0], line.m_studentGetAllFlag, line.getNextGetStudentId()]).toEqual([0, false, 19]);
  pass(593);
  recruitAll();
  expect([seated()[0], line.m_studentGetAllFlag, line.getNextGetStudentId()]).toEqual([19, true, -1]);

  const behind = seated().slice(1);
  line.removeSeatByStudentId(19);
  expect(seated()).toEqual([...behind, 0]);
  expect(line.growthLineStudentSeatList.map(({ seatId }) => seatId)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
  expect([line.addSeatByStudentId(19), line.addSeatByStudentId(19), line.addSeatByStudentId(1)]).toEqual([
    true,
    undefined,
    false,
  ]);
  line.addVideoStudent(101);
  expect(line.m_studentGetAllFlag).toBe(false);
});

test('a student who is seated again does not take the recruit seat', () => {
  passAll(1, 13);
  recruitAll();
  line.removeSeatByStudentId(1);
  expect([line.addSeatByStudentId(1), seated().indexOf(1)]).toEqual([true, 1]);
});
