import type { MoveCase } from '../sea.ts';

export default [
  ['pin2 80, 1.5, pin1 180', 'won'],
  ['pin2 80, pin1 180, 1.5, pin1 180', 'won'],
  ['pin1 180', 'lost'],
  ['pin2 80, pin1 180', 'open'],
] satisfies MoveCase[];
