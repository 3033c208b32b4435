import type { MoveCase } from '../sea.ts';

const SCARED = 'key jg4 0, jg4 110, 5.2';

export default [
  [`${SCARED}, key jg3 0, jg3 310, 2, jg1 210`, 'won'],
  [`${SCARED}, jg2 110, key jg3 0, jg3 110, 1, jg3 310, 2, jg1 210`, 'won'],
  [`${SCARED}, jg1 210`, 'open'],
  ['key jg3 0, jg3 310', 'lost'],
  ['jg2 110, 2, key jg3 0, jg3 310', 'lost'],
  ['jg2 110, 2, key jg4 0, jg4 110, key jg3 0, jg3 310', 'lost'],
  ['jg2 110, 2, key jg3 0, jg3 110', 'stuck'],
  ['key jg3 0, jg3 110, jg1 210', 'open'],
] satisfies MoveCase[];
