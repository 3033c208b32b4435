import { expect, test } from 'vitest';
import { pType } from '../../src/cbtx/game/define/GameDefine.ts';
import { girl, jar, monster, room, type Spot } from '../../src/cbtx/game/define/level.ts';
import { game } from '../../src/engine/headless.ts';
import { enterMade, heads } from './play.ts';

const people = { girl: girl([0, -900]), ogre: monster(0, [300, -900]) };

test('a liquid gathers speed, fills every branch once and stops at their ends', async () => {
  const play = await enterMade({
    boxes: { ...people, fire: jar('火', [0, 400]), left: room([-300, -200]), right: room([300, -200]) },
    pipes: [
      ['fire', [0, 100], [-300, 100], 'left'],
      [[0, 100], [300, 100], 'right'],
      [
        [0, 100],
        [0, -300],
      ],
    ],
    pins: {},
    guide: [],
  });
  const [head] = heads(play);
  const from = head.node.y;
  await game.run(0.5);
  // 9 more each step up to 250, of which a step takes 0.016 s.
  const way = Array.from({ length: 30 }, (_, i) => Math.min(250, 9 * (i + 1)) * 0.016).reduce((a, b) => a + b);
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
  const play = await enterMade({
    boxes: { ...people, ice: jar('冰', [0, -200]), top: room([0, 300]) },
    pipes: [['top', [200, 300], [200, -200], 'ice']],
    pins: {},
    guide: [],
  });
  await game.run(8);
  expect(heads(play).map(({ node }) => [node.x, node.y])).toEqual([[87, 300]]);
});

test('fire and ice stop where they meet; once nothing moves any more, a hand shows the way out', async () => {
  const play = await enterMade({
    boxes: {
      ...people,
      fire: jar('火', [-200, 300]),
      ice: jar('冰', [200, 300]),
      poison: jar('毒', [0, 0]),
      end: room([0, -400]),
    },
    pipes: [
      ['fire', [-200, 150], [200, 150], 'ice'],
      ['poison', 'end'],
    ],
    pins: {},
    guide: [],
  });
  await game.run(5);
  const [fire, ice, poison] = heads(play);
  expect([fire.isBlock, ice.isBlock, poison.isBlock]).toEqual([true, true, false]);
  expect(Math.abs(fire.node.x - ice.node.x)).toBeLessThan(20);
  expect(play.levelGame?.blocks.childCount).toBe(1);
  expect([play.uiView.imgHand.active, play.isGame]).toEqual([true, true]);
});

test('a minute of three liquids costs no more at its end than at its beginning', async () => {
  const ring = (jar: string, r: number): (string | Spot)[] => {
    const corners: Spot[] = [
      [r, r],
      [-r, r],
      [-r, -r],
      [r, -r],
      [r, r],
    ];
    return [jar, ...corners];
  };
  const play = await enterMade({
    boxes: { ...people, a: jar('火', [150, 700]), b: jar('冰', [220, 700]), c: jar('毒', [290, 700]) },
    pipes: [ring('a', 150), ring('b', 220), ring('c', 290)],
    pins: {},
    guide: [],
  });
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
