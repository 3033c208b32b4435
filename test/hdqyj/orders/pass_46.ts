import type { Order } from '../sea.ts';

/** She stands under the blade. */
const BELOW = 'pin2 -330, pin1 550, pin3 550, pin2 15, pin4 -430, pin3 -15, pin4 15, 1.2';

export default [
  [`${BELOW}, pin5 325, pin6 255`, 'won'],
  [`${BELOW}, pin6 255, pin5 325`, 'won'],
  ['pin2 -20, pin1 550, pin3 20, 0.3, pin2 15, pin4 -20, 0.3, pin3 -15, 0.3, pin4 15, 1.2, pin6 255, pin5 325', 'won'],
  ['pin1 550, pin2 -330, pin1 550, pin2 15, pin3 550, pin2 15, pin3 -15', 'open'],
  [
    `pin1 550, pin2 -20, pin1 550, 0.3, pin2 15, pin3 20, pin2 15, 0.3, pin3 -15, pin4 -20, pin3 -15, 0.3, pin4 15, 1.2, pin6 255, pin5 325`,
    'won',
  ],
  [`${BELOW}, 20`, 'lost'],
  [`${BELOW}, pin5 200, 12`, 'lost'],
  [`${BELOW}, pin5 325, pin6 255, 0.5, pin6 0`, 'won'],
  [`${BELOW}, pin5 325, 8`, 'lost'],
  [`pin5 325, pin6 255, ${BELOW}, 0.3, pin5 325`, 'won', 'wide'],
] satisfies Order[];
