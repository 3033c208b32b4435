import type { Order } from '../sea.ts';

/** Away from the blades, and beside the fire. */
const AT_FIRE = '11, jg1 -110, 0.3, jg2 110, 1.5';

export default [
  ['11, jg1 -110, 0.3, jg2 110, 1.5, jg3 110, 1, jg4 -110, 1.4, jg5 -480, 1.4, jg6 -480, 0.8, jg5 -480', 'won'],
  [`${AT_FIRE}, jg3 110, 1, jg4 -110, 1.4, jg5 -200, 1.4, jg6 -190, 0.8, jg5 -470`, 'won'],
  [`${AT_FIRE}, jg3 110, 1, jg4 -110, 1.4, jg6 -190, jg5 -200, 2.2, jg5 -470`, 'won'],
  ['11, jg1 -3, 45', 'lost'],
  ['11, jg2 110', 'open'],
  [AT_FIRE, 'lost'],
  [`${AT_FIRE}, jg3 110, 1, jg4 -110, 1.4, jg5 -200, 1.4, jg5 -470`, 'bitten'],
  [`${AT_FIRE}, jg3 110, 1, jg4 -110, 1.4, jg5 -200, 1.4, jg6 -190, 0.8, jg6 -470`, 'lost'],
  [`${AT_FIRE}, jg3 110, 1, jg4 -110, 1.4, jg6 -190, jg6 -470`, 'lost'],
  [
    `11, jg3 110, 0.3, jg4 -110, jg5 -200, ${AT_FIRE.slice(4)}, jg4 -110, 1.4, jg6 -190, jg5 -200, 2.2, jg5 -470`,
    'won',
    'wide',
  ],
] satisfies Order[];
