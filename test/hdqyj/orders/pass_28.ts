import type { MoveCase } from '../sea.ts';

export default [
  ['pin3 -50, pin1 295, 1.2, pin2 -195', 'won'],
  ['pin2 -195, 0.3, pin3 -50, pin1 295', 'won'],
  ['16, pin3 -50, pin1 295, 1.2, pin2 -195', 'won'],
  ['pin1 295', 'lost'],
  ['pin3 -50, 45', 'lost'],
] satisfies MoveCase[];
