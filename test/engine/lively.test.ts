import { afterEach, beforeEach, expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { lively } from '../../src/engine/lively.ts';
import type { Node } from '../../src/engine/node.ts';
import { prefab } from '../../src/engine/scene-data.ts';
import { scenes } from '../../src/engine/scenes.ts';

let cup: Node;
let ended: number;

const fields = ({ skin }: Node) => [
  skin.x,
  skin.y,
  skin.scale.x,
  skin.scale.y,
  skin.rotation,
  skin.skew.x,
  skin.skew.y,
];
/** Where the cup's foot and its upper right corner are drawn. */
const drawn = () =>
  [cup.toWorld({ x: 0, y: -50 }), cup.toWorld({ x: 40, y: 50 })].map(({ x, y }) => [x, y].map(Math.round));

const stir = () => {
  const over = () => ended++;
  lively.stir(cup, { about: cup.toWorld({ x: 0, y: -50 }), seconds: 0.4, pose: () => ({ high: 1.5, y: 30 }), over });
};

beforeEach(() => {
  game.reset();
  lively.on = true;
  ended = 0;
  const child = { name: 'cup', at: [300, 400], size: [80, 100], scale: [-1, 1], rotation: 90 } as const;
  scenes.enter(prefab({ name: 'scene', children: [{ name: 'table', scale: 0.5, children: [child] }] }));
  cup = game.find('cup');
});
afterEach(() => {
  lively.on = false;
  lively.calm = () => false;
});

test('a pose is drawn about its point, and nothing else ever meets it', async () => {
  cup.skin.skew.x = 0.1;
  stir();
  const [before, [foot, corner]] = [fields(cup), drawn()];
  lively.pose();
  const [posedFoot, posedCorner] = drawn();
  lively.rest();
  // 30 px up; what lies above the foot is half as far again from it.
  expect(posedFoot).toEqual([foot[0], foot[1] + 30]);
  expect((posedCorner[1] - posedFoot[1]) / (corner[1] - foot[1])).toBeCloseTo(1.5, 1);
  expect(fields(cup)).toEqual(before);
  await game.run(0.4);
  lively.pose();
  expect([fields(cup)[1], ended]).toEqual([before[1], 1]);
});

test('two poses add up, and both are taken off', () => {
  const before = fields(cup);
  const [[, low]] = drawn();
  stir();
  stir();
  lively.pose();
  expect(drawn()[0][1]).toBe(low + 60);
  lively.rest();
  expect(fields(cup)).toEqual(before);
});

test.each<[string, () => void]>([
  ['destroyed', () => cup.destroy()],
  [
    'hidden',
    () => {
      cup.active = false;
    },
  ],
  ['taken out', () => cup.removeFromParent()],
])('nothing is left of the pose of a thing that was %s', async (how, leave) => {
  stir();
  lively.pose();
  lively.rest();
  leave();
  await game.run();
  const { skin } = cup;
  const before = [skin.x, skin.y, skin.scale.y];
  lively.pose();
  expect([skin.x, skin.y, skin.scale.y]).toEqual(before);
  expect(ended).toBe(how === 'destroyed' ? 0 : 1);
});

test('whatever goes between pose and rest keeps nothing else from its place', async () => {
  const table = game.find('table');
  const before = fields(table);
  lively.stir(table, { about: { x: 0, y: 0 }, pose: () => ({ y: 30 }) });
  stir();
  lively.pose();
  cup.destroy();
  await game.run();
  lively.rest();
  expect(fields(table)).toEqual(before);
});

test('who has asked for less movement sees none', () => {
  lively.calm = () => true;
  const before = drawn();
  stir();
  lively.pose();
  expect(drawn()).toEqual(before);
  lively.rest();
});
