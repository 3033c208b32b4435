import type { MoveCase } from '../sea.ts';

export default [
  ['pin2 195, 2, key pin3 1, pin3 200', 'won'],
  ['pin2 195, 2, key pin3 1, pin3 205, 2, pin3 230', 'won'],
  ['key pin3 1, pin3 200', 'bitten'],
  ['pin1 130', 'bitten'],
  ['key pin3 0, pin3 -280', 'lost'],
  ['pin2 195, 2, key pin3 0, pin3 -280', 'lost'],
  ['pin2 195, 2, pin1 130', 'open'],
  ['pin3 200', 'open'],
] satisfies MoveCase[];
