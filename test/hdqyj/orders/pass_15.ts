import type { MoveCase } from '../sea.ts';

/** Brings the mermaid past pin 1. */
const FREE = '8.5, pin1 305, 2.6';
const SERVED = `${FREE}, key pin2 0, pin2 -150, 0.8, turn pin3 -60`;

export default [
  [`${SERVED}, 8, pin4 305`, 'won'],
  [`${FREE}, turn pin3 -60, key pin2 0, pin2 -200, 8, pin4 305`, 'won'],
  [`${SERVED}, 0.5, pin4 305`, 'lost'],
  [`${FREE}, key pin2 0, pin2 -220`, 'lost'],
  [`${FREE}, key pin2 1, pin2 80`, 'lost'],
  [`${FREE}, pin4 305`, 'lost'],
  ['50', 'lost'],
  ['8.5, pin4 305, key pin2 0, pin2 -150, 0.8, turn pin3 -60, 3, pin1 305, 10, pin4 305', 'won', 'wide'],
] satisfies MoveCase[];
