import { game } from '../../src/engine/headless.ts';
import { by, drag, type Move, pinch, prove, rub, tap, type, unsolved, wait } from './prove.ts';

const count = (times: number) => tap('clearBtn', ...Array(times).fill('addBtn'), 'okBtn');
const pairs = (...cards: number[]): Move => tap(...cards.map((card) => `card${card}`));

/** Fingers that stay where they are, one on each thing. */
const press =
  (...spots: string[]): Move =>
  async () => {
    for (const [id, spot] of spots.entries()) await game.press(spot, id);
  };
const apart =
  (name: string): Move =>
  () =>
    pinch([by(name, -20, 0)(), by(name, -150, 0)()], [by(name, 20, 0)(), by(name, 150, 0)()])();
/** Taps a key once something holds. */
const when =
  (holds: () => boolean, key: string): Move =>
  async () => {
    await game.until(holds);
    await game.tap(key);
  };

prove({
  401: { wrong: [drag('6', 'mountain')], right: [drag('swan', 'mountain')] },
  404: { wrong: [tap('squirrel')], right: [rub('squirrel')] },
  405: { wrong: [tap('cloud')], right: [rub('cloud', 16, 60)] },
  406: {
    wrong: [tap('water')],
    right: [drag('homework', 'girlFace'), drag('homework', 'mountain'), unsolved, drag('homework', 'child')],
  },
  407: { wrong: [tap('goBtn', 'goBtn')], right: [tap('goBtn'), wait(1.3), tap('goBtn')] },
  408: {
    wrong: [when(() => game.at('mouse').x > 600, 'footBtn')],
    right: [when(() => Math.abs(game.at('mouse').x - 290) < 20, 'footBtn')],
  },
  410: [apart('chick'), wait(0.5), apart('chick'), wait(0.5), unsolved, apart('chick')],
  411: { wrong: [tap('goBtn'), wait(1.5)], right: [tap('goBtn'), drag('snail', 'destination')] },
  412: { wrong: [tap('goBtn'), wait(4)], right: [tap('goBtn'), press('duck1', 'duck2')] },
  445: { wrong: [tap('goBtn'), wait(1.5)], right: [tap('goBtn'), drag('destination', 'snail')] },
});

prove({
  409: {
    wrong: [tap('goBtn'), wait(1), pairs(1, 2)],
    right: [tap('goBtn'), wait(1), pairs(1, 6, 2, 11, 3, 10, 4, 5, 7, 15, 8, 13, 9, 16, 12), unsolved, pairs(14)],
  },
  419: {
    wrong: [type('editBox', '东方 不败'), tap('okBtn')],
    right: [type('editBox', ' 东方不败　'), tap('okBtn')],
  },
  434: { wrong: [count(7)], right: [drag('coin2', { x: 100, y: 900 }), count(10)] },
  435: { wrong: [count(6)], right: [count(7)] },
  436: { wrong: [count(24)], right: [count(14)] },
  437: { wrong: [count(6)], right: [drag('question', { x: 375, y: 1000 }), count(7)] },
  438: { wrong: [tap('item')], right: [count(24)] },
  439: { wrong: [count(2)], right: [count(3)] },
  440: { wrong: [count(5)], right: [count(6)] },
  441: { wrong: [count(5)], right: [count(15)] },
});
