import type { MoveCase } from '../sea.ts';

const WITH_BOMB = '4, key pin2 0, pin2 -160, 1.8, key pin1 0, pin1 -60, 1.5';

export default [
  [`${WITH_BOMB}, pin2 -310, 5, pin3 -240, 4`, 'won'],
  [`${WITH_BOMB}, pin2 0, pin2 -160, 1.2, pin2 -310, 4, pin3 -240, 4`, 'won'],
  ['4, key pin1 0', 'lost'],
  ['4, key pin2 0, pin2 -160, 1.8, key pin1 1', 'stuck'],
  ['4, key pin2 0, pin2 -160, 1.8, pin2 -310', 'bitten'],
  ['4, key pin2 1, pin2 210', 'bitten'],
  [`${WITH_BOMB}, pin2 -310, 9`, 'bitten'],
] satisfies MoveCase[];
