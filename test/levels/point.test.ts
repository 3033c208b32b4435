import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import type { Node } from '../../src/engine/node.ts';
import { by, drag, pinch, place, prove, tap, wait } from './prove.ts';

prove({
  350: { wrong: [tap('addBtn', 'okBtn')], right: [tap(...Array(5).fill('addBtn'), 'okBtn')] },
  351: {
    wrong: [tap('greenLongBtn'), wait(0.45), tap('greenLongBtn')],
    right: [drag('number4', 'number1')],
  },
  352: { wrong: [tap('2')], right: [wait(1), tap('1', '2', '3', '4', '5', '6', '7', '8')] },
  353: [tap('shootBtn', 'boss', 'boss', 'boss', 'boss', 'boss')],
  354: { wrong: [tap('hero')], right: [tap('shootBtn'), wait(1), drag('hero', 'boss'), wait(0.5), tap('shootBtn')] },
  355: [
    tap('shootBtn'),
    wait(1),
    pinch(
      [
        { x: 360, y: 497 },
        { x: 290, y: 497 },
      ],
      [
        { x: 390, y: 497 },
        { x: 460, y: 497 },
      ],
    ),
    wait(0.5),
    tap('shootBtn'),
  ],
  356: [
    pinch(
      [
        { x: 320, y: 697 },
        { x: 250, y: 697 },
      ],
      [
        { x: 350, y: 697 },
        { x: 420, y: 697 },
      ],
    ),
  ],
});

test('a finger that rests elsewhere holds up no drag', async () => {
  await place(361);
  await game.press('pirate', 1);
  await game.drag('hook1', { x: 580, y: 627 });
  await game.run(1);
  expect(game.log.events).toContain('game_success1');
});

test.each([
  ['let go beside it', 700],
  ['let go on it', 527],
])('a barbell that was lifted too little falls back: %s', async (_, y) => {
  const barbell = (await place(359)).seek('dumbbell') as Node;
  const home = barbell.position;
  await game.press('dumbbell');
  await game.slide('dumbbell', { x: 375, y: 527 });
  await game.lift({ x: 375, y });
  await game.run(1);
  expect([barbell.position, game.log.events]).toEqual([home, ['game_quake']]);
});

test('a stone between two hits the nearer one', async () => {
  const level = await place(363);
  await game.drag('stone', by('orangutan2', -60, 0)());
  await game.run(0.3);
  expect([1, 2].map((n) => level.seek(`orangutan${n}`)?.active)).toEqual([true, false]);
});
