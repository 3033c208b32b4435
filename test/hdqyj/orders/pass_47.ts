import type { Order } from '../sea.ts';

const PRESS = 'pin1 60, pin1 0';
/** Between the saws at the right time, and on to where the lava falls. */
const PAST_SAWS = `4, key pin1 1, ${PRESS}, 1, pin2 -165, 2.3, ${PRESS}, 7.5`;
/** In the den, the shark is stone. */
const IN_DEN = `${PAST_SAWS}, pin4 160, 0.3, pin3 -100, 8.5`;

export default [
  [`${IN_DEN}, pin7 -60, 1.5, key pin5 0, pin5 230`, 'won'],
  [`${IN_DEN}, key pin5 0, pin5 230, 2.5, pin7 -60`, 'won'],
  [`${PAST_SAWS}, pin4 160, 2, pin3 -100, 8.5, pin7 -60, 1.5, pin6 380, key pin5 0, pin5 230`, 'won'],
  ['4, key pin1 0', 'lost'],
  ['4, pin2 -165', 'lost'],
  [`4, key pin1 1, ${PRESS}, 1, pin2 -165`, 'lost'],
  [`${PAST_SAWS}, pin3 -100`, 'lost'],
  [`${PAST_SAWS}, pin4 160`, 'bitten'],
  [`${PAST_SAWS}, pin6 380`, 'lost'],
  [`${IN_DEN}, key pin5 0, pin5 230`, 'lost'],
  [`${IN_DEN}, 6`, 'lost'],
  [
    `4, pin4 160, 0.5, pin3 -100, 0.3, pin7 -60, 2, key pin1 1, ${PRESS}, 1, pin2 -165, 2.3, ${PRESS}, 12.5, key pin5 0, pin5 230`,
    'won',
    'wide',
  ],
] satisfies Order[];
