import type { MoveCase } from '../sea.ts';

/** Drops both sharks into the pit. */
const DROPPED = '13, pin2 355, 1.3, pin3 -250, 0.5';
const PAST_PIT = `${DROPPED}, pin3 0, pin1 355, 8`;

export default [
  [`${PAST_PIT}, pin5 405, 1.2, pin7 205, 0.3, pin6 205`, 'won'],
  ['13, pin3 -250, pin2 355, 2, pin3 0, pin1 355, 8, pin5 405, 1.2, pin7 205, 0.3, pin6 205', 'won'],
  ['13, pin1 355', 'bitten'],
  ['13, pin2 355, 1.3, pin1 355', 'bitten'],
  [`${DROPPED}, pin1 355`, 'lost'],
  [`${PAST_PIT}, pin4 110, 0.5, pin5 405`, 'lost'],
  [`${PAST_PIT}, pin5 405, 1.2, pin6 205, 0.3, pin7 205`, 'lost'],
  [`${PAST_PIT}, 16, pin5 405, 1.2, pin7 205, 0.3, pin6 205`, 'bitten'],
  [`13, pin5 405, ${PAST_PIT.slice(4)}, pin5 405, 1.2, pin7 205, 0.3, pin6 205`, 'won', 'wide'],
] satisfies MoveCase[];
