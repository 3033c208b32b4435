import type { Order } from '../sea.ts';

export default [
  ['key jg4 0, jg4 110, 2.4, key jg3 0, jg3 260, 2, jg1 140', 'won'],
  ['key jg4 0, jg4 110, 5.2, key jg3 0, jg3 310, 2, jg1 210', 'won'],
  ['key jg4 0, jg4 110, 5.2, jg2 110, key jg3 0, jg3 110, 1, jg3 310, 2, jg1 210', 'won'],
  ['key jg3 0, jg3 310', 'lost'],
  ['jg2 110, 2, key jg3 0, jg3 310', 'lost'],
  ['jg2 110, 2, key jg4 0, jg4 110, key jg3 0, jg3 310', 'lost'],
  ['key jg3 0, jg3 110, jg1 210', 'open'],
] satisfies Order[];
