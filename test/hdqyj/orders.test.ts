import { expect, test } from 'vitest';
import { follow, outcome, play } from './sea.ts';

/** Level 8: the shark is in its niche, and she has come up beside it. */
const PARKED = 'pin2 -180, 0.8, pin1 250, pin4 210, 2.4, pin4 0, pin1 -10, pin2 0, pin2 -180, 0.8, pin1 250, 1.5';
/** Level 10: after the tour, both sharks in the pit. */
const DROPPED = '13, pin2 355, 1.3, pin3 -250, 0.5';
const PAST_PIT = `${DROPPED}, pin3 0, pin1 355, 8`;
/** Level 18: after the tour, she stands on the right, past pin 4. */
const RIGHT = '8, pin2 140, 1, pin1 140, 2, pin3 130, 2.5, pin4 155, 1';
const DRAINED = 'pin8 160, pin7 -160, 1.4, pin7 -240, 1.4, pin6 -140, 1.4, pin8 0';
/** Level 21: the lava has run out, and the way down to the middle is open. */
const DRY = 'pin5 -20, 0.4, pin3 -60, 1.4, pin3 -145';

const orders: [level: number, moves: string, ending: string][] = [
  [1, 'jg1 230, 1.5, jg2 240', 'won'],
  [1, 'jg2 240', 'lost'],
  [22, 'pin3 250, 1.2, pin2 240', 'won'],
  [22, 'pin2 240, pin3 250', 'won'],
  [22, 'pin1 -250', 'lost'],
  [22, 'pin3 250, 1.2, pin1 -250', 'lost'],
  [22, 'pin2 460', 'bitten'],
  [22, 'pin3 250, 1.2, pin2 200, pin1 -250, pin2 240', 'bitten'],
  [22, 'pin3 250, 1.2, pin3 0, pin3 250, 1.2, pin2 240', 'open'],
  [25, 'pin1 -165, 1, pin4 -280', 'won'],
  [25, 'pin1 -165, 1, pin1 0, pin2 100, 2, pin4 -280', 'won'],
  [25, 'pin4 -280', 'lost'],
  [25, 'pin2 70', 'lost'],
  [25, 'pin1 -165, 1, pin2 70', 'lost'],
  [25, 'pin1 -100, pin2 70', 'lost'],
  [25, 'pin3 70', 'lost'],
  [25, 'pin1 -165, 1, pin3 70', 'lost'],
  [11, 'pin3 170, 1.2, pin1 -250, 1.2, pin1 0, pin2 210', 'won'],
  [11, 'pin3 170, 1.2, pin1 -250, 1.2, pin1 0, pin2 440', 'won'],
  [11, 'pin1 -250, 1.2, pin1 0, pin2 210, 1.2, pin3 170', 'won'],
  [11, 'pin1 -250, 1.2, pin1 0, pin2 210, 1.2, pin2 0, pin3 170, 1.2, pin2 210', 'won'],
  [11, 'pin2 210', 'lost'],
  [11, 'pin1 -250, 1.2, pin2 210', 'lost'],
  [11, 'pin1 -250, 1.2, pin1 0, pin2 210, 1.2, pin1 -250', 'lost'],
  [11, 'pin1 -250, 1.2, pin1 0, pin2 210, 1.2, pin2 440', 'bitten'],
  [11, 'pin4 140', 'lost'],
  [11, 'pin3 170, 1.2, pin2 210', 'bitten'],
  [11, 'pin3 170, 1.2, pin1 -250, 1.2, pin2 210', 'bitten'],
  [23, 'pin2 195, 2, key pin3 1, pin3 200', 'won'],
  [23, 'key pin3 1, pin3 200', 'bitten'],
  [23, 'pin1 130', 'bitten'],
  [23, 'key pin3 0, pin3 -280', 'lost'],
  [23, 'pin2 195, 2, key pin3 0, pin3 -280', 'lost'],
  [23, 'pin2 195, 2, pin1 130', 'open'],
  [23, 'pin3 200', 'open'],
  [2, 'key jg2 1, jg2 150, 8, jg3 160', 'won'],
  [2, 'key jg2 1, jg2 150, 1, jg3 160', 'won'],
  [2, 'jg3 160', 'lost'],
  [2, 'key jg2 1, jg2 240', 'lost'],
  [2, 'key jg2 0, jg2 -90', 'lost'],
  [2, 'jg2 240', 'open'],
  [14, '3, pin4 -220, 1, pin1 190, 1, pin2 190, 2, pin3 -180', 'won'],
  [14, '3, pin4 -220, 1, pin2 190, pin1 190, 2, pin3 -180', 'won'],
  [14, '3, pin4 -220, 1, pin2 190, pin2 0, pin1 190, 1, pin2 190, 2, pin3 -180', 'won'],
  [14, '3, pin4 -220, 1, pin3 -180', 'lost'],
  [14, '3, pin4 -220, 1, pin1 190, 1, pin2 190, 2, pin5 -220, 1, pin3 -180', 'lost'],
  [14, '3, pin5 -220, 0.3, pin4 -220, 1, pin1 190, 1, pin2 190, 2, pin3 -180', 'lost'],
  [14, 'pin4 -220, 2, pin1 190', 'lost'],
  [14, 'pin4 -220, 2, pin2 190', 'bitten'],
  [14, 'pin4 -220, 2, pin5 -220, 1, pin3 -180', 'lost'],
  [14, 'pin1 190', 'lost'],
  [14, 'pin3 -180', 'lost'],
  [14, 'pin5 -220, 0.3, pin3 -180', 'bitten'],
  [5, 'key jg4 0, jg4 110, 5.2, key jg3 0, jg3 310, 2, jg1 210', 'won'],
  [5, 'key jg4 0, jg4 110, 5.2, jg2 110, key jg3 0, jg3 110, 1, jg3 310, 2, jg1 210', 'won'],
  [5, 'key jg3 0, jg3 310', 'lost'],
  [5, 'jg2 110, 2, key jg3 0, jg3 310', 'lost'],
  [5, 'jg2 110, 2, key jg4 0, jg4 110, key jg3 0, jg3 310', 'lost'],
  [5, 'key jg3 0, jg3 110, jg1 210', 'open'],
  [24, 'pin2 80, 1.5, pin1 180', 'won'],
  [24, 'pin2 80, pin1 180, 1.5, pin1 180', 'won'],
  [24, 'pin1 180', 'lost'],
  [24, 'pin2 80, pin1 180', 'open'],
  [8, `${PARKED}, pin3 110, pin4 210`, 'won'],
  [8, `pin2 -180, 0.8, pin1 250, pin2 0, pin2 -180, 0.8, pin1 -10, pin2 0, ${PARKED}, pin3 110, pin4 210`, 'won'],
  [8, `${PARKED}, pin4 210`, 'bitten'],
  [8, `${PARKED}, pin3 95, pin4 210, 0.4, pin3 110`, 'bitten'],
  [8, 'pin3 110', 'lost'],
  [8, 'pin1 250, pin4 210', 'bitten'],
  [8, 'pin4 210', 'bitten'],
  [8, 'pin1 120, pin2 -180', 'open'],
  [28, 'pin3 -50, pin1 295, 1.2, pin2 -195', 'won'],
  [28, 'pin2 -195, 0.3, pin3 -50, pin1 295', 'won'],
  [28, '16, pin3 -50, pin1 295, 1.2, pin2 -195', 'won'],
  [28, 'pin1 295', 'lost'],
  [28, 'pin3 -50, 20', 'lost'],
  [10, `${PAST_PIT}, pin5 405, 1.2, pin7 205, 0.3, pin6 205`, 'won'],
  [10, '13, pin3 -250, pin2 355, 2, pin3 0, pin1 355, 8, pin5 405, 1.2, pin7 205, 0.3, pin6 205', 'won'],
  [10, '13, pin1 355', 'bitten'],
  [10, '13, pin2 355, 1.3, pin1 355', 'bitten'],
  [10, `${DROPPED}, pin1 355`, 'lost'],
  [10, `${PAST_PIT}, pin4 110, 0.5, pin5 405`, 'lost'],
  [10, `${PAST_PIT}, pin5 405, 1.2, pin6 205, 0.3, pin7 205`, 'lost'],
  [10, `${PAST_PIT}, 16, pin5 405, 1.2, pin7 205, 0.3, pin6 205`, 'bitten'],
  [18, `${RIGHT}, ${DRAINED}, pin6 -320, 1.7, pin6 -440`, 'won'],
  [
    18,
    `${RIGHT}, pin5 20, 1.4, pin6 -140, 1.4, pin7 -240, 1.4, pin8 160, 1.4, pin8 0, pin6 -320, 1.7, pin6 -440`,
    'won',
  ],
  [18, '8, pin1 140', 'lost'],
  [18, '8, pin3 130, 1.2, pin2 140, 1.2, pin1 140', 'lost'],
  [18, '24', 'lost'],
  [18, `${RIGHT}, pin6 -140, 1.4, pin6 -320`, 'lost'],
  [18, `${RIGHT}, pin7 -160, 1.4, pin7 -240, 1.4, pin6 -140, 1.4, pin6 -320`, 'lost'],
  [18, `${RIGHT}, pin5 20, 1.4, pin5 190`, 'lost'],
  [18, `${RIGHT}, pin8 160, pin7 -160, 1.4, pin7 -240, 1.4, pin6 -140, 1.4, pin6 -320, 1.7, pin6 -440`, 'lost'],
  [26, 'key pin4 1, pin4 130, 1.5, pin6 -90, 1.5, pin3 -180, 1.3, pin4 250, 1.3, pin5 -210', 'won'],
  [26, 'pin6 -90, key pin4 1, pin4 130, 1.5, pin5 -210, 0.3, pin3 -180, 1.3, pin4 250', 'won'],
  [26, 'pin6 -90, key pin4 1, pin4 130, 1.5, pin4 250, pin3 -180, 2.3, pin5 -210', 'won'],
  [26, 'pin3 -180', 'lost'],
  [26, 'key pin4 0, pin4 -100', 'lost'],
  [26, 'pin5 -210', 'lost'],
  [26, 'key pin4 1, pin4 130, 1.5, pin5 -210', 'lost'],
  [26, 'key pin4 1, pin4 130, 1.5, pin3 -180, 1.3, pin4 250', 'lost'],
  [26, 'pin6 -90, key pin4 1, pin4 130, 1.5, pin4 250, pin3 -180, 2.3, pin6 -160', 'lost'],
  [26, 'pin2 100', 'bitten'],
  [26, 'pin1 140, 1.5, pin2 70', 'lost'],
  [26, 'pin1 140, 1.5', 'open'],
  [37, 'pin3 155, pin1 155, 1.2, pin4 170, 1.2, pin4 325', 'won'],
  [37, 'pin3 155, pin1 155, 1.2, pin3 0, pin4 170, 1.2, pin4 325, 1.6, pin3 155', 'won'],
  [37, 'pin4 170, 1, pin4 0, pin4 170, 1, pin3 155, pin1 155, 2, pin4 325', 'won'],
  [37, 'pin1 155', 'lost'],
  [37, 'pin3 155, pin4 170', 'lost'],
  [37, 'pin4 170, 1, pin3 155', 'lost'],
  [37, 'pin4 170, 1, pin4 325', 'bitten'],
  [37, 'pin2 130, 0.5, pin1 155, 1, pin3 325', 'open'],
  [21, `${DRY}, pin1 205, 1.2, pin4 -225`, 'won'],
  [21, 'pin3 -60, 1.4, pin5 -20, 1.6, pin1 205, 1.2, pin1 0, pin3 -145, 1.2, pin2 170', 'won'],
  [21, 'pin1 205', 'lost'],
  [21, 'pin2 60', 'lost'],
  [21, 'pin3 -60, 1.4, pin4 -225', 'lost'],
  [21, 'pin3 -60, 1.4, pin3 -145, pin1 205', 'lost'],
  [21, `${DRY}, pin4 -225`, 'lost'],
  [21, `${DRY}, pin5 -100, 0.4, pin1 205`, 'lost'],
  [21, `${DRY}, pin1 205, 1.2, pin5 -100`, 'lost'],
  [21, `${DRY}, pin1 205, 1.2, pin1 0, pin3 0, pin2 170`, 'open'],
  [15, '8.5, pin1 305, 2.6, key pin2 0, pin2 -150, 0.8, turn pin3 -60, 8, pin4 305', 'won'],
  [15, '8.5, pin1 305, 2.6, turn pin3 -60, key pin2 0, pin2 -200, 8, pin4 305', 'won'],
  [15, '8.5, pin1 305, 2.6, key pin2 0, pin2 -220', 'lost'],
  [15, '8.5, pin1 305, 2.6, key pin2 1, pin2 80', 'lost'],
  [15, '8.5, pin1 305, 2.6, pin4 305', 'lost'],
  [15, '8.5, 33', 'lost'],
  [4, 'pin1 310, 0.8, pin1 -10, pin2 -210, 0.8, pin2 0, pin3 110, 0.8, pin4 -160', 'won'],
  [4, 'pin1 310, 0.8, pin2 -210, 0.8, pin2 0, pin4 -160, pin3 110', 'won'],
  [4, 'pin4 -160', 'lost'],
  [4, 'pin2 -210', 'bitten'],
  [4, 'pin3 110, pin1 310', 'bitten'],
  [4, 'pin1 310, 0.8, pin1 -10, pin2 -210, 0.8, pin3 110', 'bitten'],
  [4, 'pin1 310, 0.8, pin1 -10, pin2 -210, 0.8, pin2 0, pin1 310', 'bitten'],
  [4, 'pin1 120, pin2 -210', 'open'],
];

test.each(orders)('level %i: %s: %s', async (level, moves, ending) => {
  await play(level);
  await follow(moves);
  expect(await outcome()).toBe(ending);
});

test.each(orders.filter(([, , ending]) => ending === 'won'))('on a tablet, level %i: %s', async (level, moves) => {
  await play(level, { width: 1000, height: 1334 });
  await follow(moves);
  expect(await outcome()).toBe('won');
});

/** Wide windows show pins that she has not reached yet. */
test.each([
  [10, `13, pin5 405, ${PAST_PIT.slice(4)}, pin5 405, 1.2, pin7 205, 0.3, pin6 205`],
  [18, `8, pin4 155, 0.3, ${RIGHT.slice(3).replace('pin4 155, 1', '2')}, ${DRAINED}, pin6 -320, 1.7, pin6 -440`],
  [15, '8.5, pin4 305, key pin2 0, pin2 -150, 0.8, turn pin3 -60, 3, pin1 305, 10, pin4 305'],
])('in a wide window, level %i: %s', async (level, moves) => {
  await play(level, { width: 1920, height: 1080 });
  await follow(moves);
  expect(await outcome()).toBe('won');
});
