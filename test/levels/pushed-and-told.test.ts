import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { drag, place, prove, tap } from './prove.ts';

prove({
  15: {
    wrong: [tap('apple1')],
    right: [1, 2, 3, 4, 5, 6].map((i) => drag(`apple${i}`, { x: 100 * i, y: 1080 })).concat(tap('apple7')),
  },
  17: { wrong: [tap('btn2'), tap('btn1')], right: [drag('btn2', { x: 185, y: 749 })] },
  34: [drag('road', { x: 60, y: 600 })],
  38: [drag('computer', { x: 375, y: 400 }), tap('btn1')],
  75: { wrong: [tap('num6'), tap('num1')], right: [drag('num6', { x: 375, y: 330 }), tap('num7')] },
});

test('what gets past an end of its way comes back inside', async () => {
  await place(38);
  const computer = game.find('computer');
  await game.drag('computer', { x: 375 + 165, y: 707 });
  expect(computer.x).toBeGreaterThan(150);
  await game.drag('computer', { x: 375 + 170, y: 707 });
  expect(computer.x).toBe(140);
});
