import type { Order } from '../sea.ts';

export default [
  ['8.5, pin1 170, 2.6, key pin2 0, pin2 -150, 0.8, turn pin3 -60, 8, pin4 170', 'won'],
  ['8.5, pin1 305, 2.6, key pin2 0, pin2 -150, 0.8, turn pin3 -60, 8, pin4 305', 'won'],
  ['8.5, pin1 305, 2.6, turn pin3 -60, key pin2 0, pin2 -200, 8, pin4 305', 'won'],
  ['8.5, pin1 305, 2.6, key pin2 0, pin2 -150, 0.8, turn pin3 -60, 1.5, pin4 305', 'won'],
  ['8.5, pin1 305, 2.6, key pin2 0, pin2 -220, 0.8, turn pin3 -60, 8, pin4 305', 'won'],
  ['8.5, pin1 305, 2.6, key pin2 0, pin2 -220, pin2 -220', 'lost'],
  ['8.5, pin1 305, 2.6, key pin2 1, pin2 80', 'lost'],
  ['8.5, pin1 305, 2.6, pin4 305', 'lost'],
  ['8.5, pin1 3, 38', 'lost'],
  ['8.5, pin4 305, key pin2 0, pin2 -150, 0.8, turn pin3 -60, 3, pin1 305, 10, pin4 305', 'won', 'wide'],
] satisfies Order[];
