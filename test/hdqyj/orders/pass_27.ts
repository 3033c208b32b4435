import type { MoveCase } from '../sea.ts';

/** Lets the water sweep the shark into the saw. */
const FREE = 'pin3 -110, pin2 -110, 7';

export default [
  [`${FREE}, pin4 215, 1.5, pin5 215`, 'won'],
  ['pin2 -110, pin3 -110, 7, pin5 215, pin4 215', 'won'],
  [`${FREE}, pin3 0, pin1 115, 2, pin5 215`, 'won'],
  [`${FREE}, pin3 0, pin5 215, pin1 115`, 'won'],
  [`${FREE}, pin2 0, pin1 115, 2, pin5 215, pin1 0, pin4 215, pin1 115`, 'won'],
  ['pin5 215', 'lost'],
  ['pin4 215', 'bitten'],
  ['pin3 -110, pin2 -110, 1, pin4 215', 'bitten'],
  ['pin1 115, 1.5, pin4 215', 'bitten'],
  [`${FREE}, pin1 115`, 'lost'],
  ['pin2 -110, pin1 115', 'bitten'],
  ['pin1 115, 1.5, pin2 -110', 'bitten'],
  [`${FREE}, pin3 0, pin1 115, 2, pin3 -110`, 'lost'],
] satisfies MoveCase[];
