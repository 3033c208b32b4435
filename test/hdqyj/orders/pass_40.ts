import type { MoveCase } from '../sea.ts';

/** Brings the mermaid to the right, where the shark can't follow. */
const AWAY = 'pin1 -125, 0.3, pin2 -205';

export default [
  [`${AWAY}, 1, pin6 -105, 1, pin3 105, 1, pin4 105, 2, pin5 105`, 'won'],
  ['pin1 -125, 0.3, pin6 -105, 1.5, pin2 -205, 1, pin3 105, 1, pin4 105, 2, pin5 105', 'won'],
  ['pin5 105, 0.3, pin3 105, 0.3, pin4 105, 0.3, pin1 -125, 0.3, pin6 -105, 1.5, pin2 -205', 'won'],
  [`${AWAY}, 1, pin6 -105, 1, pin3 105, 1, pin4 105`, 'open'],
  ['pin1 -125', 'bitten'],
  [`${AWAY}, 1, pin3 105, 1, pin4 105, 2, pin5 105`, 'bitten'],
  [`pin6 -105, 2, ${AWAY}, 1, pin3 105, 1, pin4 105, 2, pin5 105`, 'bitten'],
  ['pin2 -205', 'open'],
] satisfies MoveCase[];
