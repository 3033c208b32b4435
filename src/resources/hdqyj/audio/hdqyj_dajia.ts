import type { Tune } from '../../../engine/sound/tune.ts';

/** A cloud of dust with fists in it. */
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
