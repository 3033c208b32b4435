import type { MoveCase } from '../sea.ts';

/** Brings the mermaid to the right half, past pin 4. */
const RIGHT = '8, pin2 140, 1, pin1 140, 2, pin3 130, 2.5, pin4 155, 1';
const DRAINED = 'pin8 160, pin7 -160, 1.4, pin7 -240, 1.4, pin6 -140, 1.4';
const SERVED = 'pin6 -320, 1.7, pin6 -445';

export default [
  [`${RIGHT}, ${DRAINED}, pin8 0, ${SERVED}`, 'won'],
  [`${RIGHT}, pin5 20, 1.4, pin6 -140, 1.4, pin7 -240, 1.4, pin8 160, 1.4, pin8 0, ${SERVED}`, 'won'],
  [`${RIGHT}, ${DRAINED}, pin8 0, pin6 -445`, 'open'],
  [`${RIGHT}, ${DRAINED}, ${SERVED}`, 'lost'],
  [`${RIGHT.slice(0, -13)}, ${DRAINED}, pin8 0, ${SERVED}, pin4 155`, 'won'],
  ['8, pin1 140', 'lost'],
  ['8, pin3 130, 1.2, pin2 140, 1.2, pin1 140', 'lost'],
  ['8, 20', 'lost'],
  [`${RIGHT}, pin6 -140, 1.4, pin6 -320`, 'lost'],
  [`${RIGHT}, pin7 -160, 1.4, pin7 -240, 1.4, pin6 -140, 1.4, pin6 -320`, 'lost'],
  [`${RIGHT}, pin5 20, 1.4, pin5 190`, 'lost'],
  [`8, pin4 155, 0.3, ${RIGHT.slice(3).replace('pin4 155, 1', '2')}, ${DRAINED}, pin8 0, ${SERVED}`, 'won', 'wide'],
] satisfies MoveCase[];
