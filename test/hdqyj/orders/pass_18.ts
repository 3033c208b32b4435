import type { Order } from '../sea.ts';

/** After the tour, she stands on the right, past pin 4. */
const RIGHT = '8, pin2 140, 1, pin1 140, 2, pin3 130, 2.5, pin4 155, 1';
const DRAINED = 'pin8 160, pin7 -160, 1.4, pin7 -240, 1.4, pin6 -140, 1.4, pin8 0';

export default [
  [`${RIGHT}, ${DRAINED}, pin6 -320`, 'won'],
  [`${RIGHT}, pin5 20, 1.4, pin6 -140, 1.4, pin7 -240, 1.4, pin8 160, 1.4, pin8 0, pin6 -320`, 'won'],
  ['8, pin1 140', 'lost'],
  ['8, pin3 130, 1.2, pin2 140, 1.2, pin1 140', 'lost'],
  ['8, pin3 3, 30', 'lost'],
  [`${RIGHT}, pin6 -140, 1.4, pin6 -320`, 'lost'],
  [`${RIGHT}, pin7 -160, 1.4, pin7 -240, 1.4, pin6 -140, 1.4, pin6 -320`, 'lost'],
  [`${RIGHT}, pin5 20, 1.4, pin5 190`, 'lost'],
  [`${RIGHT}, pin8 160, pin7 -160, 1.4, pin7 -240, 1.4, pin6 -140, 1.4, pin6 -320, 4, pin8 0`, 'won'],
  [`8, pin4 155, 0.3, ${RIGHT.slice(3).replace('pin4 155, 1', '2')}, ${DRAINED}, pin6 -320`, 'won', 'wide'],
] satisfies Order[];
