import type { MoveCase } from '../sea.ts';

/** Turns the fan so that only the food falls, not the poison. */
const SERVED = 'spin fan -90, spin fan -85, 1';

export default [
  [`${SERVED}, pin2 -150, 0.8, pin3 130, 1.6, pin4 135`, 'won'],
  [`${SERVED}, pin3 130, 1, pin2 -150, 2.4, pin4 135`, 'won'],
  [`${SERVED}, pin4 135, pin2 -150, 0.8, pin3 130`, 'won'],
  [`pin2 -150, 0.8, pin3 130, 1, ${SERVED}, 1, pin4 135`, 'won'],
  ['spin fan 30', 'lost'],
  ['pin2 -150, 25', 'lost'],
  [`${SERVED}, pin3 130, 45`, 'lost'],
  [`${SERVED}, spin fan -90`, 'lost'],
  [`${SERVED}, pin1 -60, pin4 135, pin2 -150, 0.8, pin3 130, 0.1, pin3 0, spin fan -90`, 'lost'],
  ['pin1 -165', 'lost'],
  ['pin4 135, pin2 -150, 0.8, pin3 130', 'lost'],
] satisfies MoveCase[];
