import { expect, test } from 'vitest';
import { board, pull } from '../../src/cbtx/game/define/board.ts';
import type { Tenant } from '../../src/cbtx/game/define/plan.ts';
import { game } from '../../src/engine/headless.ts';
import { enterMade, heads, step } from './play.ts';

/** Far below, where nothing reaches them. */
const far = { girl: [0, -900], ogre: [200, -900] } as const;
const people = { girl: 'girl', ogre: 'ogre' } as const;

test.each([
  ['fire', -218, 'lost'],
  ['ice', 22, 'stuck'],
] as const)('%s gets from a plank as far as %i', async (kind, end, how) => {
  const barred = board({
    jars: { top: [0, 400] },
    rooms: { ...far, low: [0, -300] },
    pipes: [['top', 'low']],
    pins: {},
    planks: [[0, 0]],
  });
  const play = await enterMade(barred, {
    jars: { top: kind },
    rooms: { girl: 'girl', ogre: 'nobody', low: how === 'lost' ? 'girl' : 'ogre' },
  });
  await game.run(6);
  expect(Math.abs(heads(play)[0].node.y - end)).toBeLessThan(12);
  expect([play.isGame, play.flow?.isKaGuan]).toEqual(how === 'lost' ? [false, false] : [true, true]);
});

test.each([
  ['sponges', 'ice', 'fire', true],
  ['sponges', 'fire', 'ice', false],
  ['corn', 'fire', 'ice', true],
  ['corn', 'ice', 'fire', false],
  ['balloons', 'ice', 'fire', false],
] as const)('%s in a pipe, first %s, then %s: shut %s', async (what, first, then, shut) => {
  const sink = board({
    jars: { left: [-200, 400], right: [200, 400] },
    rooms: { ...far, end: [0, -300] },
    pipes: [
      ['left', [-200, 100], [0, 100], 'end'],
      ['right', [200, 200], [0, 200], [0, 100]],
    ],
    pins: { a: pull('left', [-100, 100], { length: 95 }), b: pull('right', [200, 270]) },
    [what]: [[0, 0]],
  });
  const rooms = { ...people, end: 'nobody' } as const;
  const play = await enterMade(sink, { jars: { left: first, right: then }, rooms });
  await step(play, 'a', 5);
  await step(play, 'b', 5);
  expect(heads(play).some(({ node }) => node.y < -20)).toBe(!shut);
});

test('gas blows up a balloon and waits below it', async () => {
  const chimney = board({
    jars: { deep: [0, -400] },
    rooms: { ...far, high: [0, 300] },
    pipes: [['deep', 'high']],
    pins: {},
    balloons: [[0, 0]],
  });
  const play = await enterMade(chimney, { jars: { deep: 'poison' }, rooms: { ...people, high: 'bat' } });
  await game.run(5);
  expect([heads(play)[0].node.y < 0, play.flow?.isKaGuan]).toEqual([true, true]);
});

const cellar = board({
  jars: { top: [150, 400], deep: [-200, -300] },
  rooms: { ...far, middle: [0, 0], low: [150, -300] },
  pipes: [
    ['top', 'low'],
    ['deep', [-200, 0], 'middle'],
  ],
  pins: { a: pull('left', [-200, -180]) },
  planks: [[150, 0]],
});

test.each<[Tenant, string[]]>([
  ['slime, lit pit', ['a']],
  ['slime, pit', ['a', 'middle']],
])('gas in the room of "%s" burns the plank beside it open', async (middle, moves) => {
  const play = await enterMade(cellar, {
    jars: { top: 'ice', deep: 'poison' },
    rooms: { girl: 'girl', ogre: 'nobody', middle, low: 'bat' },
  });
  await game.run(4);
  expect(play.monsterNum).toBe(2);
  for (const one of moves) await step(play, one, 8);
  await game.run(8);
  expect([play.isWin, play.flow?.isKaGuan]).toEqual([true, false]);
});

test('dynamite blows up who is beside it, and what lies there', async () => {
  const mine = board({
    jars: { top: [0, 400] },
    rooms: { ...far, west: [-150, 0], east: [150, 0], farEast: [400, 0] },
    pipes: [['top', [0, -200]]],
    pins: { a: pull('left', [0, 250], { length: 100 }) },
    dynamite: [
      [0, 0],
      [0, -90],
    ],
  });
  const play = await enterMade(mine, {
    jars: { top: 'fire' },
    rooms: { ...people, west: 'slime, lit pit', east: 'bat', farEast: 'yeti' },
  });
  await game.run(3);
  expect([play.monsterNum, play.flow?.isKaGuan]).toEqual([4, true]);
  await step(play, 'a', 8);
  expect(play.monsterNum).toBe(2);
  expect(play.flow?.obstacles.filter(({ isOpen }) => isOpen)).toEqual([]);
});

test('a plank that only dynamite can burn is not the end', async () => {
  const fuse = board({
    jars: { left: [-200, 400], right: [0, 400] },
    rooms: { girl: [0, -900], low: [0, -300] },
    pipes: [
      ['left', [-200, 0], [-90, 0]],
      ['right', 'low'],
    ],
    pins: { a: pull('left', [-200, 250]) },
    planks: [[0, 0]],
    dynamite: [[-90, 0]],
  });
  const play = await enterMade(fuse, { jars: { left: 'fire', right: 'ice' }, rooms: { girl: 'girl', low: 'bat' } });
  await game.run(4);
  expect(play.flow?.isKaGuan).toBe(false);
  await step(play, 'a', 8);
  expect(play.isWin).toBe(true);
});

test('a stone falls through a pane, and what waited there runs', async () => {
  const window = board({
    jars: { jar: [-200, 300] },
    rooms: { girl: [0, -900], ogre: [200, -900], low: [0, -300] },
    pipes: [
      ['jar', [-200, 100], [0, 100]],
      [[0, 450], 'low'],
    ],
    pins: { a: pull('right', [0, 300]) },
    glass: [[0, 0]],
    stones: { ball: [0, 334] },
  });
  const play = await enterMade(window, {
    jars: { jar: 'ice' },
    rooms: { girl: 'girl', ogre: 'ogre', low: 'slime' },
  });
  await game.run(4);
  expect(heads(play).some(({ node }) => node.y < 0)).toBe(false);
  await step(play, 'a', 4);
  expect([play.flow?.stones[0].node.y, heads(play).some(({ node }) => node.y < -100)]).toEqual([
    expect.closeTo(-326, -2),
    true,
  ]);
});

test.each([
  ['beside', 0, false],
  ['far from', -400, true],
])('a pane %s a monster in gas leaves the next one out of reach: $2', async (_, y, stuck) => {
  const window = board({
    jars: { jar: [0, 500], deep: [-160, -600] },
    rooms: { girl: [300, -900], ogre: [-160, 0], low: [0, -900] },
    pipes: [
      ['jar', 'low'],
      ['deep', 'ogre'],
    ],
    pins: {},
    glass: [[0, y]],
  });
  const play = await enterMade(window, {
    jars: { jar: 'ice', deep: 'poison' },
    rooms: { girl: 'girl', ogre: 'ogre, pit', low: 'slime' },
  });
  await game.run(8);
  expect([play.isGame, play.flow?.isKaGuan]).toEqual([true, stuck]);
  await step(play, 'ogre');
  await game.run(8);
  expect(play.isWin).toBe(!stuck);
});

/** Ice in a dry pipe over one room, and beside another one. */
const thaw = board({
  jars: { jar: [-300, 400] },
  rooms: { beside: [-150, 0], under: [0, -400] },
  pipes: [
    ['jar', [-300, 0], 'beside'],
    [[0, 200], 'under'],
  ],
  pins: { a: pull('right', [-300, 200], { length: 100 }) },
  ice: [[0, 0]],
});

test.each<[Tenant, Tenant, boolean]>([
  ['girl, pit', 'ogre', true],
  ['ogre, torch', 'girl', false],
])('a fire lit in the room of "%s" melts ice beside it, and "%s" freezes: won %s', async (beside, under, won) => {
  const play = await enterMade(thaw, { jars: { jar: 'fire' }, rooms: { beside, under } });
  await step(play, 'beside', 0);
  await game.until(() => !play.isGame);
  expect(play.isWin).toBe(won);
});

test('an explosion melts ice, and the level is not won before one knows whom the water reaches', async () => {
  const cellar = board({
    ...thaw,
    jars: { jar: [-300, -400] },
    pins: { a: pull('right', [-300, -200], { length: 100 }) },
  });
  const play = await enterMade(cellar, {
    jars: { jar: 'poison' },
    rooms: { beside: 'ogre, lit torch', under: 'girl' },
  });
  await step(play, 'a', 0);
  await game.until(() => !play.isGame);
  expect([play.monsterNum, play.manNum, play.isWin]).toEqual([0, 0, false]);
});

test.each([0, 3])('lava that comes to ice at a height of %i is stopped by what runs out', async (y) => {
  const play = await enterMade(
    {
      ...thaw,
      pipes: [['jar', [-300, 200], [0, 200], 'under']],
      pins: { a: pull('right', [-300, 270], { length: 100 }) },
      ice: [[0, y]],
    },
    { jars: { jar: 'fire' }, rooms: { beside: 'girl', under: 'ogre' } },
  );
  await step(play, 'a', 0);
  await game.until(() => !play.isGame);
  expect([play.isWin, play.levelGame?.blocks.childCount]).toEqual([true, 1]);
  expect(heads(play).find(({ isBlock }) => isBlock)?.node.y).toBeGreaterThanOrEqual(y);
});

test.each<[Tenant, boolean]>([
  ['girl, pit', false],
  ['girl', true],
])('with "%s" beside the ice over a monster the level is stuck: %s', async (beside, stuck) => {
  const play = await enterMade(thaw, { jars: { jar: 'ice' }, rooms: { beside, under: 'ogre' } });
  await game.run(3);
  expect(play.flow?.isKaGuan).toBe(stuck);
});

test('a stone lies on ice until it melts', async () => {
  const play = await enterMade(
    { ...thaw, stones: { ball: [0, 34] } },
    { jars: { jar: 'poison' }, rooms: { beside: 'girl, pit', under: 'ogre, lit torch' } },
  );
  await game.run(3);
  expect([play.isGame, play.flow?.isKaGuan, play.monsterNum]).toEqual([true, false, 1]);
  await step(play, 'beside', 0);
  await game.until(() => !play.isGame);
  expect(play.isWin).toBe(true);
});
