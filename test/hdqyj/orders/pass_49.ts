import type { MoveCase } from '../sea.ts';

/** Lures the first shark away, and brings the mermaid to the key. */
const WITH_KEY = '9, pin3 215, 3, pin2 100, pin1 205, 3';
const ON_FLOOR = `${WITH_KEY}, key pin6 1, pin6 -60, 1.8, pin2 0, pin2 100, 3.6`;
const SERVED = 'spin fan 70, spin fan 65, 1.2';

export default [
  [`${ON_FLOOR}, pin5 175, 1.2, ${SERVED}, pin4 -225`, 'won'],
  [`${WITH_KEY}, key pin6 1, pin6 -60, 1.8, pin2 0, pin2 100, 3.6, pin5 175, 1.2, ${SERVED}, pin4 -225`, 'won'],
  ['9, pin1 205', 'bitten'],
  ['9, pin2 100, pin1 205', 'bitten'],
  ['9, pin3 215, 3, pin1 205, 3, pin2 100', 'stuck'],
  [`${WITH_KEY}, pin2 0, pin2 100`, 'bitten'],
  [`${WITH_KEY}, key pin6 0`, 'lost'],
  [`${ON_FLOOR}, pin4 -225`, 'bitten'],
  [`${ON_FLOOR}, ${SERVED}`, 'lost'],
  [`${ON_FLOOR}, spin fan -70`, 'lost'],
  [`${ON_FLOOR}, pin5 175, 1.2, pin4 -225`, 'lost'],
  [
    `9, pin5 175, 1.2, ${SERVED}, pin4 -225, pin3 215, 3, pin2 100, pin1 205, 3, key pin6 1, pin6 -60, 1.8, pin2 0, pin2 100`,
    'won',
    'wide',
  ],
] satisfies MoveCase[];
