import { drag, hold, prove, tap, wait } from './prove.ts';

/** Sets a counter and presses OK. */
const count = (number: number) => tap('clearBtn', ...Array(number).fill('addBtn'), 'okBtn');

prove({
  13: [drag('textBtn', 'redCircle')],
  14: [drag('btn2', { x: 735, y: 800 })],
  18: {
    wrong: [drag('num1', 'frame'), tap('okBtn')],
    right: [
      drag('num1', { x: 60, y: 250 }),
      drag('num2', { x: 315, y: 887 }),
      drag('num6', { x: 435, y: 897 }),
      tap('okBtn'),
    ],
  },
  27: { wrong: [tap('btn2', 'btn4', 'btn5', 'okBtn')], right: [tap('posNode3', 'btn2', 'okBtn')] },
  21: { wrong: [drag('candle6', 'candle0'), count(6)], right: [count(10)] },
  22: { wrong: [count(5)], right: [count(7)] },
  23: { wrong: [count(3)], right: [count(4)] },
  44: { wrong: [count(2)], right: [count(3)] },
  55: { wrong: [count(3)], right: [hold('SHAKE'), wait(1), count(6)] },
  58: { wrong: [count(3)], right: [count(11)] },
  62: { wrong: [count(20)], right: [count(15)] },
  64: { wrong: [count(9)], right: [count(18)] },
  65: { wrong: [tap('img')], right: [tap('okBtn')] },
  66: { wrong: [tap('img')], right: [count(9)] },
  67: { wrong: [tap('null')], right: [count(4)] },
  68: { wrong: [tap('img')], right: [count(4)] },
  69: { wrong: [tap('img')], right: [count(20)] },
  70: { wrong: [tap('null')], right: [count(12)] },
  72: { wrong: [wait(4.1), count(3)], right: [count(4)] },
  99: { wrong: [drag('car1', 'lot0'), count(12)], right: [count(11)] },
  91: { wrong: [tap('btn1')], right: [tap('btn7')] },
  92: { wrong: [tap('btn1')], right: [tap('btn9')] },
  93: { wrong: [tap('btn1')], right: [tap('btn9')] },
  94: { wrong: [tap('btn1')], right: [tap('btn6')] },
  95: { wrong: [tap('btn1')], right: [tap('btn3')] },
  96: { wrong: [tap('btn1')], right: [tap('ringhtBtn')] },
  97: { wrong: [tap('btn1')], right: [tap('btn3')] },
  98: { wrong: [tap('btn1')], right: [tap('ringhtBtn')] },
});
