import { expect, test } from 'vitest';
import { board, pull, type Spot } from '../../src/cbtx/game/define/board.ts';
import { pType } from '../../src/cbtx/game/define/GameDefine.ts';
import { UIDefine } from '../../src/cbtx/game/define/UIDefine.ts';
import { game } from '../../src/engine/headless.ts';
import { enterMade, heads, pin, step } from './play.ts';

/** Far below, where nothing reaches them. */
const far = { girl: [0, -900], ogre: [200, -900] } as const;
const people = { girl: 'girl', ogre: 'ogre' } as const;

test('a liquid gathers speed, fills every branch once and stops at their ends', async () => {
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
  const play = await enterMade(fork, {
    jars: { top: 'fire' },
    rooms: { ...people, left: 'nobody', right: 'nobody' },
    guide: [],
  });
  const [head] = heads(play);
  const { speed } = head;
  const from = head.node.y;
  await game.run(0.5);
  // 9 more each step up to 250, of which a step takes 0.016 s.
  const way = Array.from({ length: 30 }, (_, i) => Math.min(250, speed + 9 * (i + 1)) * 0.016).reduce((a, b) => a + b);
  expect(from - head.node.y).toBeCloseTo(way, 0);

  await game.run(8);
  const ends = heads(play).map(({ node }) => [Math.round(node.x), Math.round(node.y)]);
  expect(ends.sort((a, b) => a[0] - b[0])).toEqual([
    [-300, -118],
    [0, -300],
    [300, -118],
  ]);
  const painted = play.levelGame?.mask[0].stamps.length;
  await game.run(1);
  expect(play.levelGame?.mask[0].stamps.length).toBe(painted);
});

test('a jar at the far end of a pipe sends its liquid back through it', async () => {
  const bow = board({
    jars: { low: [0, -200] },
    rooms: { ...far, top: [0, 300] },
    pipes: [['top', [200, 300], [200, -200], 'low']],
    pins: {},
  });
  const play = await enterMade(bow, { jars: { low: 'ice' }, rooms: { ...people, top: 'nobody' }, guide: [] });
  await game.run(8);
  expect(heads(play).map(({ node }) => [node.x, node.y])).toEqual([[64, 300]]);
});

const crossroads = board({
  jars: { left: [-200, 300], right: [200, 300] },
  rooms: { ...far, end: [0, -300] },
  pipes: [
    ['left', [-200, 100], [0, 100], 'end'],
    ['right', [200, 100], [0, 100]],
  ],
  pins: { a: pull('left', [-200, 170]), b: pull('right', [200, 170]) },
});

test.each([
  ['fire', 'ice', 1],
  ['ice', 'fire', 1],
  ['poison', 'fire', 0],
  ['fire', 'fire', 0],
] as const)('%s holds a pipe against %s that comes later, with %i piece of rock', async (left, right, rock) => {
  const play = await enterMade(crossroads, { jars: { left, right }, rooms: { ...people, end: 'nobody' }, guide: [] });
  await step(play, 'a', 6);
  await step(play, 'b', 4);
  const [first, second] = heads(play);
  expect(first.node.y).toBeLessThan(-200);
  expect(second.node.y).toBe(left === right ? first.node.y : 100);
  expect(play.levelGame?.blocks.childCount).toBe(rock);
});

test('fire and ice that meet stop both; where nothing can move any more, the game says so', async () => {
  const play = await enterMade(crossroads, {
    jars: { left: 'fire', right: 'ice' },
    rooms: { ...people, end: 'nobody' },
    guide: [],
  });
  await game.run(3);
  expect(play.uiView.imgHand.active).toBe(false);
  const [a, b] = ['a', 'b'].map((name) => pin(play, name).toWorld({ x: -28, y: 0 }));
  await game.pinch([a, { x: a.x - 40, y: a.y }], [b, { x: b.x + 40, y: b.y }]);
  await game.run(5);
  expect(heads(play).every(({ isBlock }) => isBlock)).toBe(true);
  expect([play.uiView.imgHand.active, play.isGame]).toEqual([true, true]);
  expect(game.log.events).toContain(UIDefine.Tips_FloatText);
});

test('a minute of three liquids costs no more at its end than at its beginning', async () => {
  const ring = (jar: 'a' | 'b' | 'c', r: number): ('a' | 'b' | 'c' | Spot)[] => {
    const corners: Spot[] = [
      [r, r],
      [-r, r],
      [-r, -r],
      [r, -r],
      [r, r],
    ];
    return [jar, ...corners];
  };
  const rings = board({
    jars: { a: [150, 700], b: [220, 900], c: [290, 1100] },
    rooms: far,
    pipes: [ring('a', 150), ring('b', 220), ring('c', 290)],
    pins: {},
  });
  const play = await enterMade(rings, { jars: { a: 'fire', b: 'ice', c: 'poison' }, rooms: people, guide: [] });
  const times: number[] = [];
  for (let i = 0; i < 3600; i++) {
    const before = performance.now();
    await game.run();
    times.push(performance.now() - before);
  }
  expect(heads(play).map((head) => [head.pType, head.isMove, head.isBlock])).toEqual(
    [pType.火, pType.冰, pType.毒].map((kind) => [kind, true, false]),
  );
  const median = times.slice(-600).sort((a, b) => a - b)[300];
  expect(median).toBeLessThan(4);
});
