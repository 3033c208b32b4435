import type { MoveCase } from '../sea.ts';

/** Brings the mermaid from the blade to the fire. */
const AT_FIRE = '11, jg1 -110, 0.3, jg2 110, 1.5';
/** Brings the mermaid to the shark, whose den is still closed. */
const AT_SHARK = `${AT_FIRE}, jg3 110, 1, jg4 -110, 1.4`;

export default [
  [`${AT_SHARK}, jg5 -480, 1.4, jg6 -185, 1.2, jg5 -480`, 'won'],
  [`${AT_SHARK}, jg5 -200, 1.4, jg6 -480, 1.2, jg5 -470`, 'won'],
  [`${AT_SHARK}, jg6 -185, jg5 -200, 2.4, jg5 -470`, 'won'],
  ['11, 65', 'lost'],
  ['11, jg2 110', 'open'],
  ['11, jg1 -70, jg1 0, jg2 110', 'open'],
  [AT_FIRE, 'lost'],
  [`${AT_SHARK}, jg5 -200, 1.4, jg5 -470`, 'bitten'],
  [`${AT_SHARK}, jg5 -200, 1.4, jg6 -185, 1.2, jg6 -230`, 'bitten'],
  [`${AT_SHARK}, jg5 -200, 1.4, jg6 -185, 1.2, jg6 -470`, 'lost'],
  [`${AT_SHARK}, jg6 -230, 1.2, jg5 -200`, 'bitten'],
  [`${AT_SHARK}, jg6 -470`, 'lost'],
  [
    `11, jg3 110, 0.3, jg4 -110, jg5 -200, ${AT_FIRE.slice(4)}, jg4 -110, 1.4, jg6 -185, jg5 -200, 2.4, jg5 -470`,
    'won',
    'wide',
  ],
] satisfies MoveCase[];
