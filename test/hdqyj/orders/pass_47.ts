import type { MoveCase } from '../sea.ts';

/** Puts the key into the lock of pin 1. */
const KEYED = '3, key pin1 1';
const PRESS = 'pin1 60, pin1 0';
const PAST_SAWS = `${KEYED}, ${PRESS}, 1.2, pin2 -165, 9.8`;
/** Turns the shark to stone, and brings the mermaid into its den. */
const IN_DEN = `${PAST_SAWS}, pin4 160, 0.3, pin3 -100, 8.5`;

export default [
  [`${IN_DEN}, pin7 -60, 1.5, key pin5 0, pin5 230`, 'won'],
  [`${IN_DEN}, key pin5 0, pin5 230, 2.5, pin7 -60`, 'won'],
  [`${PAST_SAWS}, pin4 160, 0.3, pin3 -100, 3.5, pin7 -60, 5, key pin5 0, pin5 230`, 'won'],
  [`${PAST_SAWS}, pin4 160, 2, pin3 -100, 8.5, pin7 -60, 1.5, pin6 380, key pin5 0, pin5 230`, 'won'],
  ['3, key pin1 0', 'lost'],
  ['3, pin2 -165', 'lost'],
  [`${KEYED}, ${PRESS}, 1.2, ${PRESS}, 1.2, pin2 -165`, 'lost'],
  [`${KEYED}, ${PRESS}, 0.1, ${PRESS}, 1.2, pin2 -165, 12`, 'open'],
  [`${PAST_SAWS}, pin3 -100`, 'lost'],
  [`${PAST_SAWS}, pin4 160`, 'bitten'],
  [`${PAST_SAWS}, pin6 380`, 'lost'],
  [`${IN_DEN}, key pin5 0, pin5 230`, 'lost'],
  [`${IN_DEN}, 10`, 'lost'],
  [
    `3, pin4 160, 0.5, pin3 -100, 0.3, pin7 -60, 2, key pin1 1, ${PRESS}, 1.2, pin2 -165, 15, key pin5 0, pin5 230`,
    'won',
    'wide',
  ],
] satisfies MoveCase[];
