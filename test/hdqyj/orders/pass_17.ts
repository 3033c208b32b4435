import type { Order } from '../sea.ts';

export default [
  ['pin4 -130, 1.9, pin3 210, 3, pin4 0, pin1 140, 2, pin5 -230', 'won'],
  ['pin4 -130, 1.9, pin3 210, 3, pin4 0, pin5 -230, pin1 140', 'won'],
  ['pin1 140', 'bitten'],
  ['pin5 -230', 'lost'],
  ['pin4 -130, 1.9, pin1 140', 'bitten'],
  ['pin4 -130, 1.9, pin5 -230', 'lost'],
  ['pin4 -130, 1.9, pin3 210, 3, pin1 140', 'bitten'],
  ['pin4 -130, 1.9, pin3 210, 3, pin5 -230', 'lost'],
  ['pin2 210, 2, pin3 210', 'bitten'],
  ['pin3 210, 2, pin4 -130, 1.9, pin4 0, pin1 140', 'bitten'],
  ['pin2 210, 2, pin4 -130, 1.9, pin4 0, pin3 210', 'open'],
  ['pin2 210, 0.6, pin5 -230', 'lost'],
] satisfies Order[];
