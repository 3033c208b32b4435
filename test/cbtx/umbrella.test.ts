import { expect, test } from 'vitest';
import { board, pull } from '../../src/cbtx/game/define/board.ts';
import type { Content, Tenant } from '../../src/cbtx/game/define/plan.ts';
import { game } from '../../src/engine/headless.ts';
import { Label } from '../../src/engine/label.ts';
import { scenes } from '../../src/engine/scenes.ts';
import { enterMade, heads, step } from './play.ts';

/** One pin lets it in from above, the other from the side. */
const shower = board({
  jars: { top: [0, 500], west: [-250, 400] },
  rooms: { under: [0, 0], below: [0, -400] },
  pipes: [
    ['top', 'under'],
    ['west', [-250, 0], 'under'],
    ['under', 'below'],
  ],
  pins: { above: pull('right', [0, 300], { length: 100 }), beside: pull('right', [-250, 200], { length: 100 }) },
});

test.each<[Content, string, boolean]>([
  ['ice', 'above', true],
  ['ice', 'beside', false],
  ['fire', 'above', false],
])('%s from %s: unharmed under her umbrella %s, and it runs on to him', async (liquid, way, dry) => {
  const play = await enterMade(shower, {
    jars: { top: liquid, west: liquid },
    rooms: { under: 'girl, umbrella', below: 'bat' },
    guide: [],
  });
  await step(play, way, 0);
  await game.until(() => !play.isGame);
  expect([play.isWin, play.manNum]).toEqual([dry, dry ? 1 : 0]);
});

test('she gets wet from the side after the water from above has run off', async () => {
  const rooms: Record<'under' | 'below', Tenant> = { under: 'girl, umbrella', below: 'ogre, lit torch' };
  const play = await enterMade(
    { ...shower, pipes: shower.pipes.slice(0, 2) },
    {
      jars: { top: 'ice', west: 'ice' },
      rooms,
      guide: [],
    },
  );
  await step(play, 'above', 5);
  expect(play.manNum).toBe(1);
  await step(play, 'beside', 5);
  expect(play.manNum).toBe(0);
});

test('a monster who holds one is spared by water from above, and the loss says why', async () => {
  const play = await enterMade(shower, {
    jars: { top: 'ice', west: 'ice' },
    rooms: { under: 'ogre, umbrella', below: 'girl' },
    guide: [],
  });
  await step(play, 'above', 0);
  await game.until(() => !play.isGame);
  await game.run(0.1);
  expect([play.isWin, play.monsterNum]).toEqual([false, 1]);
  expect(scenes.world.gather(Label).some(({ string }) => string.startsWith('他打着伞'))).toBe(true);
});

test.each([
  [['top'], true],
  [['top', 'west'], false],
])('with water only in %s he can no longer be reached: %s', async (full, stuck) => {
  const play = await enterMade(
    { ...shower, pipes: shower.pipes.filter(([from]) => full.includes(from as string)) },
    { jars: { top: 'ice', west: 'ice' }, rooms: { under: 'ogre, umbrella', below: 'girl' }, guide: [] },
  );
  await game.run(3);
  expect(play.flow?.isKaGuan).toBe(stuck);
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
  const play = await enterMade(thaw, { jars: { jar: 'fire' }, rooms: { beside, under }, guide: [] });
  await step(play, 'beside', 0);
  await game.until(() => !play.isGame);
  expect(play.isWin).toBe(won);
});

test('an explosion melts it, and the level is not won before one knows whom the water reaches', async () => {
  const cellar = board({
    ...thaw,
    jars: { jar: [-300, -400] },
    pins: { a: pull('right', [-300, -200], { length: 100 }) },
  });
  const play = await enterMade(cellar, {
    jars: { jar: 'poison' },
    rooms: { beside: 'ogre, lit torch', under: 'girl' },
    guide: [],
  });
  await step(play, 'a', 0);
  await game.until(() => !play.isGame);
  expect([play.monsterNum, play.manNum, play.isWin]).toEqual([0, 0, false]);
});

test.each([0, 3])('lava that comes to it at a height of %i is stopped by what runs out', async (y) => {
  const play = await enterMade(
    {
      ...thaw,
      pipes: [['jar', [-300, 200], [0, 200], 'under']],
      pins: { a: pull('right', [-300, 270], { length: 100 }) },
      ice: [[0, y]],
    },
    { jars: { jar: 'fire' }, rooms: { beside: 'girl', under: 'ogre' }, guide: [] },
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
  const play = await enterMade(thaw, { jars: { jar: 'ice' }, rooms: { beside, under: 'ogre' }, guide: [] });
  await game.run(3);
  expect(play.flow?.isKaGuan).toBe(stuck);
});

test('a stone lies on it until it melts', async () => {
  const play = await enterMade(
    { ...thaw, stones: { ball: [0, 34] } },
    { jars: { jar: 'poison' }, rooms: { beside: 'girl, pit', under: 'ogre, lit torch' }, guide: [] },
  );
  await game.run(3);
  expect([play.isGame, play.flow?.isKaGuan, play.monsterNum]).toEqual([true, false, 1]);
  await step(play, 'beside', 0);
  await game.until(() => !play.isGame);
  expect(play.isWin).toBe(true);
});
