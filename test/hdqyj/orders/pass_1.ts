import type { MoveCase } from '../sea.ts';

export default [
  ['jg1 230, 1.5, jg2 240', 'won'],
  ['jg1 230, jg2 240', 'won'],
  ['jg2 240', 'lost'],
  ['jg2 240, jg1 230', 'lost'],
  ['jg1 100, 1, jg2 240', 'lost'],
] satisfies MoveCase[];
