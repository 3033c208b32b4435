import type { MoveCase } from '../sea.ts';

/** Brings the mermaid under the blade. */
const BELOW = 'pin2 -330, pin1 550, pin3 550, pin2 15, pin4 -430, pin3 -15, pin4 15, 1.2';

/** Releases some pins 40 px too early. They slide the rest of the way by themselves. */
const SHORT =
  'pin2 -330, pin1 510, 0.3, pin3 550, pin2 -25, 0.3, pin4 -430, pin3 25, 0.3, pin4 -25, 1.5, pin5 285, 0.3';

export default [
  [`${BELOW}, pin5 325, pin6 255`, 'won'],
  [`${BELOW}, pin6 255, pin5 325`, 'won'],
  ['pin2 -50, pin1 550, pin3 50, 0.3, pin2 15, pin4 -50, 0.3, pin3 -15, 0.3, pin4 15, 1.2, pin6 255, pin5 325', 'won'],
  ['pin1 550', 'lost'],
  ['pin2 -330, pin1 550, pin2 15', 'lost'],
  ['pin2 -330, pin1 550, pin3 550, pin2 15, pin3 -15', 'lost'],
  [`${BELOW}, 4`, 'lost'],
  [`${BELOW}, pin5 200, 4`, 'lost'],
  [`${BELOW}, pin5 325, pin6 255, 0.5, pin6 0`, 'won'],
  [`pin5 325, pin6 255, ${BELOW}, 0.3, pin5 325`, 'won', 'wide'],
  [`${SHORT}, pin6 255`, 'won'],
] satisfies MoveCase[];
