import { drag, type Move, prove, tap, type, unsolved, wait } from './prove.ts';

const count = (times: number) => tap('clearBtn', ...Array(times).fill('addBtn'), 'okBtn');
const pairs = (...cards: number[]): Move => tap(...cards.map((card) => `card${card}`));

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
