import { expect, test } from 'vitest';
import { board, pull } from '../../src/cbtx/game/define/board.ts';
import type { Content } from '../../src/cbtx/game/define/plan.ts';
import { game } from '../../src/engine/headless.ts';
import { enterMade, step } from './play.ts';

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
  });
  await step(play, way, 0);
  await game.until(() => !play.isGame);
  expect([play.isWin, play.manNum]).toEqual([dry, dry ? 1 : 0]);
});

test('she gets wet from the side after the water from above has run off', async () => {
  const play = await enterMade(
    { ...shower, pipes: shower.pipes.slice(0, 2) },
    { jars: { top: 'ice', west: 'ice' }, rooms: { under: 'girl, umbrella', below: 'ogre, lit torch' } },
  );
  await step(play, 'above', 5);
  expect(play.manNum).toBe(1);
  await step(play, 'beside', 5);
  expect(play.manNum).toBe(0);
});

test.each([
  [['top'], true],
  [['top', 'west'], false],
])('with water only in %s he can no longer be reached: %s', async (full, stuck) => {
  const play = await enterMade(
    { ...shower, pipes: shower.pipes.filter(([from]) => full.includes(from as string)) },
    { jars: { top: 'ice', west: 'ice' }, rooms: { under: 'ogre, umbrella', below: 'girl' } },
  );
  await game.run(3);
  expect(play.flow?.isKaGuan).toBe(stuck);
});
