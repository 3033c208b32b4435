import type { MoveCase } from '../sea.ts';

/** Lets the mermaid take the key behind the green door. */
const PAST_KEY = '9.4, pin2 125, 9';

export default [
  [`${PAST_KEY}, key pin3 0, pin3 60, 9, pin4 -260`, 'won'],
  [`${PAST_KEY}, key pin3 0, pin3 60, 1, pin4 -260, 9`, 'won'],
  ['4, pin1 -120', 'bitten'],
  [`${PAST_KEY}, key pin3 1`, 'bitten'],
  ['10, pin4 -260', 'lost'],
  [`${PAST_KEY}, 2`, 'bitten'],
  ['20', 'open'],
] satisfies MoveCase[];
