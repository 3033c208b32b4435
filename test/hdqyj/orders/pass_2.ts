import type { MoveCase } from '../sea.ts';

export default [
  ['key jg2 1, jg2 150, 8, jg3 160', 'won'],
  ['key jg2 1, jg2 220, 1, jg3 160', 'won'],
  ['2.6, key jg2 1, jg2 150, 8, jg3 160', 'won'],
  ['jg3 160', 'lost'],
  ['key jg2 1, jg2 240', 'lost'],
  ['key jg2 0, jg2 -90', 'lost'],
  ['jg2 240', 'open'],
  ['key jg2 1, jg2 100, jg2 30, 8, jg3 160', 'won'],
] satisfies MoveCase[];
