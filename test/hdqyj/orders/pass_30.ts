import type { MoveCase } from '../sea.ts';

export default [
  ['pin1 -240, 3, pin2 -200, 3, pin1 -510', 'won'],
  ['pin1 -240, 3, pin1 -260, 3, pin2 -200, 3, pin1 -510', 'won'],
  ['pin1 -240, 3, pin2 -200, 3, pin2 0, pin1 -510, 1, pin2 -200', 'won'],
  ['pin1 -240, 3, pin1 -260, 3, pin1 -510', 'lost'],
  ['pin1 -240, 3, pin1 -510, 3, pin1 -515', 'lost'],
  ['pin2 -200, 3, pin1 -240, 3, pin1 -510', 'won'],
] satisfies MoveCase[];
