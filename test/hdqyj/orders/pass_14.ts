import type { MoveCase } from '../sea.ts';

export default [
  ['3, pin4 -215, 1, pin2 185, pin1 185, 2, pin2 0, pin2 185, 2, pin3 -180', 'won'],
  ['3, pin4 -220, 1, pin1 190, 1, pin2 190, 2, pin3 -180', 'won'],
  ['3, pin4 -220, 1, pin2 190, pin1 190, 2, pin3 -180', 'won'],
  ['3, pin4 -220, 1, pin2 190, pin2 0, pin1 190, 1, pin2 190, 2, pin3 -180', 'won'],
  ['3, pin4 -220, 1, pin3 -180', 'lost'],
  ['3, pin4 -220, 1, pin1 190, 1, pin2 190, 2, pin5 -220, 1, pin3 -180', 'lost'],
  ['3, pin5 -220, 0.3, pin4 -220, 1, pin1 190, 1, pin2 190, 2, pin3 -180', 'lost'],
  ['pin4 -220, 2, pin1 190', 'lost'],
  ['pin4 -220, 2, pin2 190', 'bitten'],
  ['pin4 -220, 2, pin5 -220, 1, pin3 -180', 'lost'],
  ['pin1 190', 'lost'],
  ['pin3 -180', 'lost'],
  ['pin5 -220, 0.3, pin3 -180', 'bitten'],
  ['pin4 -220', 'stuck'],
] satisfies MoveCase[];
