import type { MoveCase } from '../sea.ts';

export default [
  ['pin1 -165, 1, pin4 -280', 'won'],
  ['pin1 -165, 1, pin1 0, pin2 100, 2, pin4 -280', 'won'],
  ['pin4 -280', 'lost'],
  ['pin2 70', 'lost'],
  ['pin1 -165, 1, pin2 70', 'lost'],
  ['pin1 -60, pin2 70', 'lost'],
  ['pin3 70', 'lost'],
  ['pin1 -165, 1, pin3 70', 'lost'],
  ['pin1 -165, 1, pin1 0, pin2 70, 2, pin1 -100', 'lost'],
] satisfies MoveCase[];
