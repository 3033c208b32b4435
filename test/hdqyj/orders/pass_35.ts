import type { MoveCase } from '../sea.ts';

/** Lets the shark beat the small fish, then take the bait. */
const FREE = 'pin3 190, 3.5, pin2 140, 3';
/** Lets the shark take the bait, and locks the small fish in at the top. */
const SHUT_IN = 'pin2 140, 2, pin3 190, 2, pin2 0';

export default [
  [`${FREE}, pin1 140, pin4 -255`, 'won'],
  [`${FREE}, pin4 -255, 3, pin1 140`, 'won'],
  [`${SHUT_IN}, pin1 140, pin4 -255`, 'won'],
  [`${SHUT_IN}, pin4 -255, 3, pin1 140`, 'won'],
  ['pin3 190, 3.5, pin2 140, 0.3, pin2 0, 3, pin3 0, pin3 190, 1, pin1 140, pin4 -255', 'won'],
  ['pin1 140', 'lost'],
  ['pin3 190, 3.5, pin1 140', 'lost'],
  ['pin4 -255', 'bitten'],
  ['pin3 190, 3.5, pin4 -255', 'bitten'],
  ['pin2 140, 2, pin3 190, 2, pin4 -255', 'bitten'],
  ['pin2 140, 2, pin3 190, 2, pin1 140', 'lost'],
  [`${FREE}, pin2 0, pin1 140, pin4 -255, 2.6, pin2 140`, 'won'],
] satisfies MoveCase[];
