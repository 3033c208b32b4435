import type { Tune } from '../../../engine/tune.ts';

/** A cloud of dust with fists in it. */
export default {
  role: 'event',
  bar: 0.8,
  parts: [
    `
      drum f        C4 - E4 C4 - E4 G4 -
      woodblock mf  -  x -  x  x -  x  x
    `,
  ],
} satisfies Tune;
