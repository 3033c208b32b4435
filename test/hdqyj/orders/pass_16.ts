import type { MoveCase } from '../sea.ts';

const TO_MIDDLE = '8, pin1 155, pin2 350, 3.5';

export default [
  [`${TO_MIDDLE}, pin4 -160, 2.5, pin3 -155`, 'won'],
  ['8, pin4 -160, pin1 155, pin2 350, 6, pin3 -155', 'won', 'wide'],
  ['8, pin4 -160, pin3 -155, pin1 155, pin2 350', 'won', 'wide'],
  [`${TO_MIDDLE}, 4, pin4 -160, 2.5, pin3 -155`, 'won'],
  ['8, pin2 350', 'lost'],
  [`${TO_MIDDLE}, pin3 -155`, 'bitten'],
  [`${TO_MIDDLE}, 5, pin4 -160`, 'bitten'],
  [`${TO_MIDDLE}, pin4 -160, 2.5, pin4 0`, 'bitten'],
  ['8, pin3 -155, 3, pin1 155, pin2 350', 'bitten', 'wide'],
  ['8, pin3 -155', 'stuck', 'wide'],
  ['8, pin4 -160, pin3 -155, pin4 0', 'stuck', 'wide'],
] satisfies MoveCase[];
