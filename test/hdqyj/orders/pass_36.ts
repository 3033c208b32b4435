import type { MoveCase } from '../sea.ts';

/** Lets the shark eat the red fish, then locks the shark in. */
const SHUT_IN = 'pin5 -200, 3, pin5 0';
/** Lets the two small fish meet and beat the shark. */
const BEATEN = 'pin1 140, 1, pin5 -200, 3.2, pin5 0';

export default [
  [`${SHUT_IN}, pin1 140, 1, pin3 200, pin2 165, 3, pin4 -200`, 'won'],
  [`${SHUT_IN}, pin4 -200, pin1 140, 1, pin3 200, pin2 165`, 'won'],
  [`${SHUT_IN}, pin1 140, 1, pin4 -200, pin3 200, pin2 165`, 'won'],
  [`${BEATEN}, pin2 165, 2, pin3 200, 3.5, pin3 0, pin5 -200, 2.5, pin5 0, pin4 -200`, 'won'],
  [`${BEATEN}, pin2 165, 2, pin3 200, 3.5, pin3 0, pin3 200, 2, pin4 -200, 2, pin5 -200`, 'won'],
  [`${BEATEN}, pin2 165, 2, pin3 200, 3.5, pin5 -200`, 'bitten'],
  [`${BEATEN}, pin4 -200`, 'lost'],
  ['pin1 140, 1, pin2 165', 'bitten'],
  ['pin2 165', 'bitten'],
  ['pin3 200', 'lost'],
  ['pin4 -200', 'lost'],
  [`${SHUT_IN}, pin2 165`, 'bitten'],
  ['pin3 200, 0.6, pin1 140', 'lost'],
] satisfies MoveCase[];
