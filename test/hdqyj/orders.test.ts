import { expect, test, vi } from 'vitest';
import { follow, type Order, outcome, play } from './sea.ts';
import { faults } from './witness.ts';

vi.mock('../../src/hdqyj/kit/rock.ts', async (original) => (await import('./witness.ts')).watched(await original()));

const files = import.meta.glob<Order[]>('./orders/*.ts', { eager: true, import: 'default' });

const orders = Object.entries(files).flatMap(([file, orders]) =>
  orders.map((order): [level: number, ...Order] => [Number(file.match(/\d+/)?.[0]), ...order]),
);

test.each(orders)('level %i: %s: %s', async (level, moves, ending, window) => {
  await play(level, window && { width: 1920, height: 1080 });
  await follow(moves);
  expect(await outcome()).toBe(ending);
  expect(faults()).toEqual([]);
});

test.each(orders.filter(([, , ending, window]) => ending === 'won' && !window))(
  'on a tablet, level %i: %s',
  async (level, moves) => {
    await play(level, { width: 1000, height: 1334 });
    await follow(moves);
    expect(await outcome()).toBe('won');
  },
);
