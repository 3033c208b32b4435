import type { MoveCase } from '../sea.ts';

export default [
  ['8, pin1 135, pin2 350, 4.5, pin3 90, 3', 'won'],
  ['8, pin3 90, pin1 135, pin2 350, 7', 'won', 'wide'],
  ['8, pin2 350', 'lost'],
  ['8, pin1 135, pin1 0, pin2 350', 'lost'],
  ['8, pin1 135, pin2 350, 7.4, pin3 90', 'lost'],
  ['8, pin1 135, pin2 350, 4.5, pin3 90, pin3 0, 2', 'lost'],
] satisfies MoveCase[];
