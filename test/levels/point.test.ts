import { game } from '../../src/engine/headless.ts';
import { drag, type Move, pinch, prove, tap, wait } from './prove.ts';

/** Lets the light run until the fourth bulb burns, and stops it there. */
const stopAtFourth: Move = async () => {
  await game.tap('greenLongBtn');
  await game.run(1.2);
  await game.tap('greenLongBtn');
};

prove({
  350: { wrong: [tap('addBtn', 'okBtn')], right: [tap(...Array(5).fill('addBtn'), 'okBtn')] },
  351: { right: [stopAtFourth] },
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
  356: {
    wrong: [tap({ x: 375, y: 697 })],
    right: [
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
  },
});
