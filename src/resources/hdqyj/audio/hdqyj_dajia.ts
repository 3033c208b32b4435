import type { Tune } from '../../../engine/sound/tune.ts';

/** The sound of a fight. */
export default {
  role: 'event',
  bar: 0.8,
  parts: [
    `
      drum f       C5 - E5 C5 - E5 G5 -
      woodblock f  -  x -  x  x -  x  x
    `,
  ],
} satisfies Tune;
