import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { Label } from '../../src/engine/label.ts';
import { type Gesture, motion } from '../../src/engine/motion.ts';
import { Node } from '../../src/engine/node.ts';
import { by, drag, hold, pinch, place, prove, rub, tap, type, unsolved, wait } from './prove.ts';

/** Takes a posture and keeps it. */
const posture = (gesture: Gesture) => async () => motion.report(gesture);

/** Sets a counter and presses OK. */
const count = (number: number) => tap('clearBtn', ...Array(number).fill('addBtn'), 'okBtn');

/** Types a number on the keypad and presses OK. */
const press = (number: number) => tap('clearBtn', ...[...String(number)].map((digit) => `numBtn${digit}`), 'okBtn');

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
  64: { wrong: [press(9)], right: [press(18)] },
  65: { wrong: [count(12)], right: [tap('okBtn', 'img'), unsolved, count(0)] },
  66: { wrong: [tap('img')], right: [count(9)] },
  67: { wrong: [tap('null')], right: [count(4)] },
  68: { wrong: [tap('img')], right: [count(4)] },
  69: { wrong: [tap('img')], right: [count(20)] },
  70: { wrong: [tap('null')], right: [count(12)] },
  72: { wrong: [wait(4.1), count(3)], right: [count(4)] },
  99: { wrong: [drag('car1', 'lot0'), count(12)], right: [count(11)] },
  4: [1, 2, 3, 4, 5].map((i) => drag(`leaf${i}`, by('leaf', 0, -150 * i))),
  12: [drag('pig2', 'plate2'), drag('pig1', 'plate1')],
  16: { wrong: [drag('photo2', 'photoFrame'), wait(2)], right: [drag('photo1', 'photoFrame')] },
  19: {
    wrong: [tap('num1', 'num3', 'num2', 'okBtn')],
    right: [tap('num3', 'num2', 'num2', 'num3'), drag('num4', 'frame4'), tap('okBtn')],
  },
  20: {
    wrong: [drag('btn2', 'btn1')],
    right: [drag({ x: 215, y: 627 }, { x: 5, y: 627 }), drag({ x: 150, y: 627 }, { x: 5, y: 627 })],
  },
  42: { wrong: [tap('up')], right: [drag('text', { x: 400, y: 1120 })] },
  45: ['apple', 'plate', 'snail', 'leaf', 'title'].map((name) => drag(name, { x: 375, y: 480 })),
  78: [drag('btn1', { x: 130, y: 700 })],
  26: [pinch(['btn1', 'btn1'], ['btn2', 'btn2'])],
  40: [drag('num', { x: 594, y: 500 })],
  41: [rub('smoke')],
  43: { wrong: [drag('btn6', by('btn6', -10, 3))], right: [drag('btn6', { x: 300, y: 500 }), wait(1), tap('btn7')] },
  81: { wrong: [tap('girl')], right: [rub('money')] },
  46: { wrong: [tap('arrow1'), hold('SIDE_LIE_TOWARD_RIGHT', 0.5)], right: [hold('SIDE_LIE_TOWARD_RIGHT')] },
  47: { wrong: [drag('dart', 'balloon'), wait(1)], right: [posture('HANDSTAND'), drag('dart', 'balloon')] },
  48: { wrong: [tap('btn2')], right: [posture('HANDSTAND'), tap('btn3')] },
  49: { wrong: [tap('road')], right: [hold('SIDE_LIE_TOWARD_RIGHT')] },
  50: { wrong: [tap('sun', 'btn1')], right: [hold('HANDSTAND', 1.1)] },
  52: { wrong: [tap('solarPanel')], right: [hold('ADOWN')] },
  53: { wrong: [tap('earth')], right: [hold('SHAKE')] },
  54: { wrong: [tap('bottle1')], right: [hold('SHAKE'), tap('bottle6')] },
  56: { wrong: [tap('btn1')], right: [hold('SHAKE')] },
  57: { wrong: [tap('sheep1')], right: [hold('SHAKE'), tap('sheep8')] },
  59: { wrong: [tap('bucket5')], right: [hold('HANDSTAND', 1.1)] },
  80: { wrong: [tap('btn')], right: [hold('HANDSTAND', 1.1)] },
  24: { wrong: [press(12)], right: [press(6)] },
  25: { wrong: [press(14)], right: [press(32)] },
  30: { wrong: [drag('clock1', { x: 60, y: 837 }), press(120)], right: [press(1200)] },
  51: { wrong: [press(100), hold('ADOWN', 0.1)], right: [press(520)] },
  63: { wrong: [press(100)], right: [press(10000)] },
  71: { wrong: [press(0)], right: [tap('keyBtn')] },
  90: { wrong: [press(22)], right: [press(24)] },
  82: { wrong: [type('editBox', '医生'), tap('okBtn')], right: [type('editBox', ' 阎王爷\n'), tap('okBtn')] },
  83: { wrong: [type('editBox', '你好'), tap('okBtn')], right: [type('editBox', '中国话'), tap('okBtn')] },
  84: { wrong: [tap('cow')], right: [type('editBox', '2头牛'), tap('okBtn')] },
  85: { wrong: [tap('okBtn')], right: [type('editBox', '密码'), tap('okBtn')] },
  86: { wrong: [type('editBox', '冬瓜'), tap('okBtn')], right: [type('editBox', '傻瓜'), tap('okBtn')] },
  87: { wrong: [type('editBox', '伦敦'), tap('okBtn')], right: [type('editBox', '巴黎'), tap('okBtn')] },
  91: { wrong: [tap('btn1')], right: [tap('btn7')] },
  92: { wrong: [tap('btn1')], right: [tap('btn9')] },
  93: { wrong: [tap('btn1')], right: [tap('btn9')] },
  94: { wrong: [tap('dog')], right: [tap('btn6')] },
  95: { wrong: [tap('btn1')], right: [tap('btn3')] },
  96: { wrong: [tap('btn1')], right: [tap('ringhtBtn')] },
  97: { wrong: [tap('btn1')], right: [tap('btn3')] },
  98: { wrong: [tap('btn1')], right: [tap('ringhtBtn')] },
});

// The reveals run between the tick and the end; a ring before the tick tells of success by itself.
test.each([
  [21, count(10), 4.4, 1],
  [22, count(7), 4.2, 1],
  [23, count(4), 4.4, 1],
  [44, count(3), 2.4, 1],
  [24, press(6), 3.9, 1],
  [71, tap('keyBtn'), 4.7, 1],
  [90, press(24), 3.5, 2],
])('level %i ends in its time', async (id, solve, seconds, told) => {
  await place(id);
  await solve();
  await game.run(seconds - 0.15);
  expect(game.log.events).not.toContain('game_success2');
  await game.run(0.25);
  expect(game.log.events.filter((name) => name.startsWith('game_'))).toEqual([
    ...Array(told).fill('game_success1'),
    'game_success2',
  ]);
});

test.each<[string, number, string[], string]>([
  ['a count never falls below 0', 44, ['minusBtn', 'addBtn'], '1'],
  ['a count stands still while a cross is shown', 44, ['addBtn', 'okBtn', 'addBtn', 'clearBtn'], '1'],
  ['a leading 0 is replaced', 63, ['numBtn0', 'numBtn0', 'numBtn7'], '7'],
  ['a long number takes no more', 63, [...'12345678901'].map((digit) => `numBtn${digit}`), '123456789'],
])('%s', async (_, id, buttons, shown) => {
  const level = await place(id);
  await tap(...buttons)();
  expect(level.seek('count')?.get(Label)?.string).toBe(shown);
});

test('the key of the safe hangs over the one that the host shows', async () => {
  const host = new Node('host');
  const bar = host.addChild(new Node('keyBar'));
  bar.position = { x: -200, y: 600 };
  bar.scale = 0.8;
  const level = await place(71, host);
  expect(level.seek('keyBtn')?.position).toEqual({ x: -249, y: 599 });
});

test('a photo that is no answer slides home', async () => {
  const level = await place(16);
  const photo = level.seek('photo2') as Node;
  const home = photo.position;
  await game.drag('photo2', 'photoFrame');
  await game.run(3);
  expect(photo.position).toEqual(home);
});

test('a dart keeps the verdict of its throw', async () => {
  await place(47);
  await game.drag('dart', 'balloon');
  motion.report('HANDSTAND');
  await game.run(3);
  expect(game.log.events).toEqual(['game_quake']);
});

test.each([9, 35])('in level %i the first badge lands at the card tapped first', async (id) => {
  await place(id);
  await game.tap('btn1');
  expect(game.at('num1').x).toBeCloseTo(game.at('btn1').x);
});

test('a digit taken back lies where it lay at first', async () => {
  const level = await place(19);
  const homes = () => [1, 2, 3].map((digit) => level.seek(`num${digit}`)?.position);
  const before = homes();
  await tap('num1', 'num2', 'num3', 'num1', 'num2', 'num3')();
  expect(homes()).toEqual(before);
});

test('the cross lands on a swimmer, wherever it is by now', async () => {
  const level = await place(5);
  await game.run(20);
  await game.tap('btn2');
  expect(game.at('wrong2').x).toBeCloseTo(game.at('btn2').x, -1);
  expect(level.seek('btn2')?.x).toBeLessThan(0);
});

test('whoever shakes the children again sees as many stars as there were', async () => {
  const level = await place(58);
  const stars = (node: Node): number =>
    node.active ? node.children.reduce((sum, one) => sum + stars(one), Number(/^star\d$/.test(node.name))) : 0;
  expect(stars(level)).toBe(0);
  await game.hold('SHAKE');
  expect(stars(level)).toBe(11);
});
