import { expect, test } from 'vitest';
import { board, pull, type Spot } from '../../src/cbtx/game/define/board.ts';
import { pType } from '../../src/cbtx/game/define/GameDefine.ts';
import type { SkarnGame } from '../../src/cbtx/game/SkarnGame.ts';
import { game } from '../../src/engine/headless.ts';
import { enterCustomLevel, findPin, liquidHeads, playStep } from './play.ts';

/** Positions that no liquid reaches. */
const far = { girl: [0, -900], ogre: [200, -900] } as const;
const people = { girl: 'girl', ogre: 'ogre' } as const;

function visibleLiquidAt({ levelGame }: SkarnGame, x: number, y: number): string | undefined {
  const wet = levelGame?.mask.map(({ stamps }) => {
    const last = stamps.findLast((one) => Math.abs(one.x - x) < one.width / 2 && Math.abs(one.y - y) < one.height / 2);
    return last && !last.erase;
  });
  return ['fire', 'ice', 'poison'][wet?.lastIndexOf(true) ?? -1];
}

const rockCount = ({ levelGame }: SkarnGame) => levelGame?.blocks.children.filter(({ opacity }) => opacity).length;

test('a liquid accelerates, fills every branch once and stops at the ends of the pipes', async () => {
  const fork = board({
    jars: { top: [0, 400] },
    rooms: { ...far, left: [-300, -200], right: [300, -200] },
    pipes: [
      ['top', [0, 100], [-300, 100], 'left'],
      [[0, 100], [300, 100], 'right'],
      [
        [0, 100],
        [0, -300],
      ],
    ],
    pins: {},
  });
  const play = await enterCustomLevel(fork, {
    jars: { top: 'fire' },
    rooms: { ...people, left: 'nobody', right: 'nobody' },
  });
  const [head] = liquidHeads(play);
  const { speed } = head;
  const from = head.node.y;
  await game.run(0.5);
  // The liquid accelerates by 9 px/s per frame, up to 250 px/s.
  const way = Array.from({ length: 30 }, (_, i) => Math.min(250, speed + 9 * (i + 1)) * 0.016).reduce((a, b) => a + b);
  expect(from - head.node.y).toBeCloseTo(way, 0);

  await game.run(8);
  const ends = liquidHeads(play).map(({ node }) => [Math.round(node.x), Math.round(node.y)]);
  expect(ends.sort((a, b) => a[0] - b[0])).toEqual([
    [-300, -118],
    [0, -300],
    [300, -118],
  ]);
  const painted = play.levelGame?.mask[0].stamps.length;
  await game.run(1);
  expect(play.levelGame?.mask[0].stamps.length).toBe(painted);
});

test.each([
  ['ice', -218],
  ['fire', -218],
  ['poison', 418],
] as const)('at a crossing, %s flows straight on and either up or down', async (left, end) => {
  const cross = board({
    jars: { left: [-300, 0] },
    rooms: { ...far, high: [0, 500], low: [0, -300], east: [300, 0] },
    pipes: [
      ['high', 'low'],
      ['left', 'east'],
    ],
    pins: {},
  });
  const play = await enterCustomLevel(cross, {
    jars: { left },
    rooms: { ...people, high: 'nobody', low: 'nobody', east: 'nobody' },
  });
  await game.run(6);
  expect(new Set(liquidHeads(play).map(({ node }) => `${node.x} ${node.y}`))).toEqual(new Set([`0 ${end}`, '236 0']));
});

test('gas flows up through the main pipe, and down in its side branches', async () => {
  const shared = board({
    jars: { top: [0, 600], deep: [0, -400] },
    rooms: { ...far, west: [-300, -200] },
    pipes: [
      ['top', 'deep'],
      [[0, 100], [-300, 100], 'west'],
    ],
    pins: { a: pull('left', [0, 400]) },
  });
  const play = await enterCustomLevel(shared, {
    jars: { top: 'ice', deep: 'poison' },
    rooms: { ...people, west: 'nobody' },
  });
  await game.run(7);
  const gas = liquidHeads(play).filter((head) => head.pType === pType.毒);
  expect(gas.map(({ node: { x, y }, isPrev }) => [x, Math.round(y / 20), isPrev])).toEqual([
    [0, 19, true],
    [-300, -6, false],
  ]);
});

test('a jar empties while its liquid flows out, and the liquid flows on through a room', async () => {
  const stack = board({
    jars: { top: [0, 600] },
    rooms: { ...far, upper: [0, 200], lower: [0, -300] },
    pipes: [
      ['top', 'upper'],
      ['upper', 'lower'],
    ],
    pins: { a: pull('left', [0, 420]) },
  });
  const play = await enterCustomLevel(stack, {
    jars: { top: 'ice' },
    rooms: { girl: 'girl', ogre: 'ogre', upper: 'slime', lower: 'bat' },
  });
  const dried = () => play.levelGame?.mask[1].stamps.filter(({ erase }) => erase).length ?? 0;
  await game.run(1);
  const before = dried();
  await playStep(play, 'a', 5);
  expect(dried()).toBeGreaterThan(before + 10);
  expect(play.monsterNum).toBe(1);
});

const crossroads = board({
  jars: { left: [-200, 300], right: [200, 300] },
  rooms: { ...far, end: [0, -300] },
  pipes: [
    ['left', [-200, 100]],
    ['right', [200, 100]],
    [
      [-200, 100],
      [200, 100],
    ],
    [[0, 100], 'end'],
  ],
  pins: { a: pull('left', [-200, 170]), b: pull('right', [200, 170]) },
});

test.each([
  ['fire', 'ice', 1],
  ['ice', 'fire', 1],
  ['ice', 'ice', 0],
] as const)('%s at the end of its pipe and arriving %s create %i pieces of rock', async (left, right, rock) => {
  const play = await enterCustomLevel(crossroads, { jars: { left, right }, rooms: { ...people, end: 'nobody' } });
  await playStep(play, 'a', 6);
  await playStep(play, 'b', 4);
  expect(liquidHeads(play).some(({ node }) => node.y < -200)).toBe(true);
  expect(liquidHeads(play).some(({ isBlock }) => isBlock)).toBe(left !== right);
  expect(rockCount(play)).toBe(rock);
});

test.each([
  ['fire', 'ice', 'girl, lit pit', false],
  ['ice', 'fire', 'nobody', true],
] as const)('%s flows over settled %s in the main pipe only, and covers it there', async (top, left, end, goesOn) => {
  const pipe = board({
    jars: { top: [0, 500], left: [-200, 300] },
    rooms: { ...far, end: [0, -300], east: [200, -300] },
    pipes: [
      ['top', 'end'],
      ['left', [-200, 100], [0, 100]],
      [[0, 0], [200, 0], 'east'],
    ],
    pins: { a: pull('left', [-200, 170]), b: pull('left', [0, 350]) },
  });
  const play = await enterCustomLevel(pipe, { jars: { top, left }, rooms: { ...people, end, east: end } });
  const liquids = () => [visibleLiquidAt(play, 0, -100), visibleLiquidAt(play, 0, -380), visibleLiquidAt(play, 100, 0)];
  await playStep(play, 'a', 6);
  expect([liquids(), play.isGame]).toEqual([[left, left, left], true]);
  await playStep(play, 'b', 6);
  expect([liquids(), play.isGame]).toEqual([[top, top, left], goesOn]);
  expect(rockCount(play)).toBe(0);
});

test('fire and ice block each other, and a hand points at the restart button if the level is stuck', async () => {
  const play = await enterCustomLevel(crossroads, {
    jars: { left: 'fire', right: 'ice' },
    rooms: { girl: 'girl', ogre: 'nobody', end: 'bat' },
  });
  await game.run(3);
  expect(play.uiView.imgHand.active).toBe(false);
  const [a, b] = ['a', 'b'].map((name) => findPin(play, name).toWorld({ x: -28, y: 0 }));
  await game.pinch([a, { x: a.x - 40, y: a.y }], [b, { x: b.x + 40, y: b.y }]);
  await game.run(5);
  expect(liquidHeads(play).every(({ isBlock }) => isBlock)).toBe(true);
  expect([play.uiView.imgHand.active, play.isGame]).toEqual([true, true]);
});

test('after a minute with three liquids, a frame still takes less than 4 ms', async () => {
  const comb = board({
    jars: { a: [-300, 900], b: [0, 900], c: [300, -900] },
    rooms: far,
    pipes: [-300, 0, 300].flatMap((x, i): ('a' | 'b' | 'c' | Spot)[][] => [
      [(['a', 'b', 'c'] as const)[i], [x, 0]],
      ...Array.from({ length: 12 }, (_, j): Spot[] => [
        [x, (i > 1 ? -60 : 60) * j],
        [x + 90, (i > 1 ? -60 : 60) * j],
      ]),
    ]),
    pins: {},
  });
  const play = await enterCustomLevel(comb, { jars: { a: 'fire', b: 'ice', c: 'poison' }, rooms: people });
  const times: number[] = [];
  for (let i = 0; i < 3600; i++) {
    const before = performance.now();
    await game.run();
    times.push(performance.now() - before);
  }
  expect(new Set(liquidHeads(play).map((head) => head.pType))).toEqual(new Set([pType.火, pType.冰, pType.毒]));
  expect(liquidHeads(play).length).toBeGreaterThan(30);
  const median = times.slice(-600).sort((a, b) => a - b)[300];
  expect(median).toBeLessThan(4);
});
