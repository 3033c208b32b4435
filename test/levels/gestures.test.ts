import { expect, test } from 'vitest';
import { game, type Spot } from '../../src/engine/headless.ts';
import { by, drag, pinch, place, prove, roll, tap, wait } from './prove.ts';

prove({
  512: { wrong: [tap('item1')], right: [drag('girl', { x: 575, y: 340 }), tap('girl')] },
  513: { wrong: [drag('hammer', 'pic')], right: [wait(1), drag('pic', { x: 450, y: 727 })] },
  514: { wrong: [tap('barrel1'), drag('barrel1', by('barrel1', 0, -90))], right: [drag('board', { x: 375, y: 300 })] },
  518: { wrong: [tap('item1')], right: [drag('item1', 'item2'), roll('item2')] },
  640: {
    wrong: [
      pinch(
        [
          { x: 375, y: 870 },
          { x: 375, y: 840 },
        ],
        [
          { x: 375, y: 930 },
          { x: 375, y: 960 },
        ],
      ),
    ],
    right: [
      pinch(
        [
          { x: 350, y: 907 },
          { x: 300, y: 907 },
        ],
        [
          { x: 400, y: 907 },
          { x: 450, y: 907 },
        ],
      ),
    ],
  },
  641: {
    wrong: [
      pinch(
        [
          { x: 100, y: 682 },
          { x: 120, y: 682 },
        ],
        [
          { x: 310, y: 682 },
          { x: 290, y: 682 },
        ],
      ),
    ],
    right: [
      pinch(
        [
          { x: 100, y: 682 },
          { x: 190, y: 682 },
        ],
        [
          { x: 310, y: 682 },
          { x: 220, y: 682 },
        ],
      ),
    ],
  },
  642: { wrong: [tap('head')], right: [drag('head', { x: 300, y: 687 })] },
  643: {
    wrong: [tap('item1', 'item4', 'item5', 'item2', 'item6', 'item3')],
    right: [tap('item6', 'item5', 'item4', 'item3', 'item2', 'item1')],
  },
  644: { wrong: [tap('goBtn'), wait(3.2)], right: [tap('goBtn', 'stage', 'stage', 'stage')] },
});

// Two hands are lifted together, and either may be the quicker one.
test.each<[id: number, held: Spot, moved: string, to: () => Spot]>([
  [552, { x: 250, y: 767 }, 'item2', () => ({ x: 375, y: 420 })],
  [742, 'bottle', 'cap', by('cap', 90, 0)],
  [743, 'lollipop', 'pill', () => 'baby'],
])('in level %i the hand that holds may be lifted first', async (id, held, moved, to) => {
  await place(id);
  await game.run(1.5);
  const [from, end] = [game.at(moved), game.at(to())];
  await game.press(held, 1);
  await game.press(from);
  await game.slide(from, end);
  await game.lift(held, 1);
  await game.lift(end);
  await game.until(() => game.log.events.includes('game_success1'), 3);
  expect(game.log.sounds).not.toContain('velto_kfw_error');
});
