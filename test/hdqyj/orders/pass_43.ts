import type { MoveCase } from '../sea.ts';

/** Lets the second mermaid leave. */
const OUT = '4.5, pin5 205, 0.6, pin6 205, 3';
/** Brings the first mermaid below her food, and lures the shark away. */
const LURED = 'pin1 -125, 1, pin2 105, 0.6, pin7 -205, 2';

export default [
  [`${OUT}, pin1 -125, 1, pin2 105, 0.6, pin3 105, 1.5, pin4 105`, 'won'],
  [`${OUT}, ${LURED}, pin3 105, 1.5, pin4 105`, 'won'],
  ['4.5, pin5 205, 0.6, pin1 -125, 1, pin2 105, 0.6, pin3 105, 1.5, pin4 105, 0.9, pin6 205', 'won'],
  [`${OUT}, pin1 -125, 3`, 'bitten'],
  [`${OUT}, pin3 105, 0.6, pin2 105, 3, pin1 -125, 3, pin4 105`, 'lost'],
  ['4.5, pin6 205, 1.5, pin5 205', 'lost'],
  ['4.5, pin1 -125, 1, pin2 105, 0.6, pin7 -205, 2, pin3 105, 1.5, pin5 205, 1.5, pin4 105, 2, pin6 205', 'won'],
  ['4.5, pin1 -125, 1, pin2 105, 0.6, pin3 105, 1.5, pin4 105', 'bitten'],
  ['4.5, pin4 105, 1, pin3 105, 1, pin2 105', 'bitten'],
  ['4.5, pin4 105, 2, pin1 -125, 1, pin7 -205, 4, pin3 105, 1, pin2 105', 'bitten'],
  ['4.5, pin4 105', 'stuck'],
  ['4.5, pin2 105, 0.5, pin1 -125, 1.5, pin6 205, 0.5, pin7 -205', 'stuck'],
  ['4.5, pin3 105, 1, pin1 -125, 1, pin6 205, 1, pin7 -205, 4, pin2 105, 2.5, pin5 205, 2.5, pin4 105', 'won'],
] satisfies MoveCase[];
