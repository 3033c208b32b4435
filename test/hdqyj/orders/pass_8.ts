import type { Order } from '../sea.ts';

/** The shark is in its niche, and she has come up beside it. */
const PARKED = 'pin2 -180, 0.8, pin1 250, pin4 210, 2.4, pin4 0, pin1 -10, pin2 0, pin2 -180, 0.8, pin1 250, 1.5';

/** The same with pin 4 left open: she goes on to the chamber. */
const PASSING = 'pin2 -180, 0.8, pin2 0, pin1 250, pin4 210, 2.4, pin1 -10, pin2 -180, 0.8, pin1 250, 1.5';

export default [
  [`${PARKED}, pin3 110, pin4 210`, 'won'],
  [`pin2 -180, 0.8, pin1 250, pin2 0, pin2 -180, 0.8, pin1 -10, pin2 0, ${PARKED}, pin3 110, pin4 210`, 'won'],
  [`${PASSING}, pin3 110`, 'won'],
  [`${PARKED}, pin4 210`, 'bitten'],
  [`${PARKED}, pin3 45, pin4 210, 0.4, pin3 110`, 'bitten'],
  ['pin3 110', 'lost'],
  ['pin1 250, pin4 210', 'bitten'],
  ['pin4 210', 'bitten'],
  ['pin1 120, pin2 -180', 'open'],
] satisfies Order[];
