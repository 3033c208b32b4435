import { expect, test, vi } from 'vitest';
import { app } from '../../src/hdqyj/app.ts';
import { loggedCollisions } from './collision-logger.ts';
import { type MoveCase, playMoves, startLevel, waitForResult } from './sea.ts';

vi.mock('../../src/hdqyj/kit/rock.ts', async (original) =>
  (await import('./collision-logger.ts')).withCollisionLogger(await original()),
);

const files = import.meta.glob<MoveCase[]>('./orders/*.ts', { eager: true, import: 'default' });

const orders = Object.entries(files).flatMap(([file, orders]) =>
  orders.map((order): [level: number, ...MoveCase] => [Number(file.match(/\d+/)?.[0]), ...order]),
);

test.each(orders)('level %i: the moves "%s" lead to the result "%s"', async (level, moves, ending, window) => {
  await startLevel(level, window && { width: 1920, height: 1080 });
  await playMoves(moves);
  expect(await waitForResult()).toBe(ending);
  if (app.data.gameIsDie) expect(app.page.lossText).not.toBe('');
  expect(loggedCollisions()).toEqual([]);
});

test.each(orders.filter(([, , ending, window]) => ending === 'won' && !window))(
  'on a tablet, level %i is won with the moves "%s"',
  async (level, moves) => {
    await startLevel(level, { width: 1000, height: 1334 });
    await playMoves(moves);
    expect(await waitForResult()).toBe('won');
  },
);
