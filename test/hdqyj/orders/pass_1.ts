import type { Order } from '../sea.ts';

export default [
  ['jg1 230, 1.5, jg2 240', 'won'],
  ['jg2 240', 'lost'],
] satisfies Order[];
