import { expect, test } from 'vitest';
import { board, pull } from '../../src/cbtx/game/define/board.ts';
import type { Tenant } from '../../src/cbtx/game/define/plan.ts';
import { game } from '../../src/engine/headless.ts';
import { enterMade, step } from './play.ts';

/** A jar over a near room and two far ones, to which the way is as long. */
const fork = board({
  jars: { top: [0, 400] },
  rooms: { near: [0, 0], west: [-200, -300], east: [200, -300] },
  pipes: [
    ['top', [0, 250], 'near'],
    [[0, 250], [-200, 250], 'west'],
    [[0, 250], [200, 250], 'east'],
  ],
  pins: { a: pull('left', [0, 300]), b: pull('left', [-200, 0]), c: pull('right', [200, 0]) },
});

test.each<[string, [Tenant, Tenant, Tenant], string[], boolean]>([
  ['girl and last monster burn in the same moment', ['nobody', 'ogre', 'girl'], ['b', 'c', 'a'], false],
  ['one of two girls burns', ['girl', 'girl', 'ogre'], ['a', 'c'], false],
  ['the last monster burns while fire still runs to the girl', ['ogre', 'girl', 'nobody'], ['b', 'a'], false],
  ['the last monster burns and the fire for the girl waits behind a pin', ['ogre', 'girl', 'nobody'], ['a'], true],
])('%s', async (_, [near, west, east], moves, won) => {
  const play = await enterMade(fork, { jars: { top: 'fire' }, rooms: { near, west, east }, guide: [] });
  for (const one of moves) await step(play, one, 0.2);
  await game.run(5);
  expect([play.isGame, play.isWin]).toEqual([false, won]);
});

test('a fire lit in time saves her from the ice that runs to her', async () => {
  const play = await enterMade(fork, {
    jars: { top: 'ice' },
    rooms: { near: 'ogre', west: 'girl, pit', east: 'nobody' },
    guide: [],
  });
  await step(play, 'b', 0.2);
  await step(play, 'a', 1);
  expect([play.monsterNum, play.isGame]).toEqual([0, true]);
  await step(play, 'west', 0);
  await game.run(1);
  expect([play.isGame, play.isWin]).toEqual([false, true]);
});
