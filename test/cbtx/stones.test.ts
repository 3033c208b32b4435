import { expect, test } from 'vitest';
import { board, pull, type Spot } from '../../src/cbtx/game/define/board.ts';
import type { Tenant } from '../../src/cbtx/game/define/plan.ts';
import { game } from '../../src/engine/headless.ts';
import { enterMade, heads, says, step } from './play.ts';

/** A jar whose liquid crosses the shaft of a stone, and people far away. */
const crossing = board({
  jars: { jar: [-200, 300] },
  rooms: { girl: [200, -900], ogre: [-200, -900], end: [200, -100] },
  pipes: [
    ['jar', [-200, 100], [200, 100], 'end'],
    [
      [0, 500],
      [0, -200],
    ],
  ],
  pins: { a: pull('right', [0, 400]), b: pull('left', [-200, 180]) },
  stones: { ball: [0, 434] },
});
const people = { girl: 'girl', ogre: 'ogre', end: 'nobody' } as const;

const low: Spot[] = [
  [0, 500],
  [0, -700],
];

test.each<[string, object, number]>([
  ['at the end of its pipe', {}, -190],
  ['on a closed pin', { pins: { ...crossing.pins, c: pull('left', [0, -100]) } }, -66],
  ['on a plank', { planks: [[0, -100]] }, -66],
  ['on another stone', { stones: { ball: [0, 434], other: [0, -190] } }, -138],
  ['on the floor of a room', { pipes: [low], rooms: { ...crossing.rooms, end: [0, -300] } }, -374],
])('a stone falls past all that runs there and comes to lie %s', async (_, own, y) => {
  const play = await enterMade({ ...crossing, ...own } as typeof crossing, {
    jars: { jar: 'ice' },
    rooms: people,
  });
  const ball = () => play.flow?.stones[0].node.y ?? 0;
  await step(play, 'b', 3);
  expect(ball()).toBeCloseTo(434, 0);
  await step(play, 'a', 2);
  expect(ball()).toBeCloseTo(y, 0);
});

test.each<['fire' | 'ice' | 'poison', number, string, Spot[]?]>([
  ['fire', 66, 'stops'],
  ['ice', 66, 'stops'],
  ['poison', 66, 'stops'],
  ['ice', -60, 'runs on'],
  ['fire', 66, 'runs on', [[0, 100]]],
])('%s that comes to a pipe with a stone on a pin at %i %s (bridges: %j)', async (kind, at, what, bridges) => {
  const up = kind === 'poison' ? -1 : 1;
  const shelf = board({
    ...crossing,
    bridges,
    jars: { jar: [-200, 100 + up * 200] },
    rooms: { ...crossing.rooms, end: [200, 100 - up * 200] },
    pins: { ...crossing.pins, b: pull('left', [-200, 100 + up * 80]), c: pull('left', [0, at], { length: 100 }) },
  });
  const play = await enterMade(shelf, { jars: { jar: kind }, rooms: people });
  const reached = () => heads(play).some(({ node }) => node.x > 100);
  await step(play, 'a', 1);
  await step(play, 'b', 5);
  expect(reached()).toBe(what === 'runs on');
  await step(play, 'c', 5);
  expect(reached()).toBe(true);
});

/** A stone high over one room, a jar close to another. */
const hammer = board({
  jars: { jar: [-200, 300] },
  rooms: { under: [0, -500], beside: [-200, 0] },
  pipes: [
    ['jar', 'beside'],
    [[0, 500], 'under'],
  ],
  pins: { a: pull('right', [0, 400]), b: pull('left', [-200, 180]) },
  stones: { ball: [0, 434] },
});

test.each<[string, Tenant, Tenant, string[], boolean]>([
  ['a monster under a stone is squashed, whatever his fire', 'ogre, lit torch', 'girl', ['a'], true],
  ['the last monster burns while a stone still falls on her', 'girl, lit pit', 'ogre', ['a', 'b'], false],
  ['the last monster burns while she sits under a stone that lies', 'girl', 'ogre', ['b'], true],
])('%s', async (_, under, beside, moves, won) => {
  const play = await enterMade(hammer, { jars: { jar: 'fire' }, rooms: { under, beside } });
  for (const one of moves) await step(play, one, 0);
  await game.until(() => !play.isGame);
  await game.run(0.1);
  expect([play.isWin, says('石头把她压扁了')]).toEqual([won, !won]);
});

test('a monster whom ice has spared can still be squashed', async () => {
  const wet = board({ ...hammer, pipes: [...hammer.pipes, [[-200, 150], [-60, 150], [-60, -500], 'under']] });
  const rooms = { under: 'yeti, lit torch', beside: 'girl, lit pit' } as const;
  const play = await enterMade(wet, { jars: { jar: 'ice' }, rooms });
  await step(play, 'b', 8);
  expect([play.isGame, play.flow?.isKaGuan]).toEqual([true, false]);
  await step(play, 'a', 2);
  expect(play.isWin).toBe(true);
});

test.each([
  ['for good, and the level is stuck', 100, true],
  ['on a pin, and it can still go on', -200, false],
])('a stone corks the way to the last monster %s', async (_, end, stuck) => {
  const way: Spot[] = [
    [0, 500],
    [0, end],
  ];
  const rooms = { girl: [200, -900], ogre: [200, -100] } as const;
  const pins = { ...crossing.pins, c: pull('left', [0, 66]) };
  const corked = board({ ...crossing, rooms, pins, pipes: [['jar', [-200, 100], [200, 100], 'ogre'], way] });
  const play = await enterMade(corked, {
    jars: { jar: 'fire' },
    rooms: { girl: 'girl', ogre: 'ogre' },
    without: stuck ? ['c'] : [],
  });
  await step(play, 'a', 1);
  await step(play, 'b', 5);
  expect([play.isGame, play.flow?.isKaGuan]).toEqual([true, stuck]);
});

test('a stone flattens the dark torch, too', async () => {
  const rooms = { under: 'ogre, torch', beside: 'slime' } as const;
  const play = await enterMade(hammer, { jars: { jar: 'fire' }, rooms });
  const torch = play.boxList.find(({ node }) => node.name === 'under')?.guideNode;
  await step(play, 'a', 2);
  expect([play.monsterNum, torch?.shown]).toEqual([1, false]);
});
