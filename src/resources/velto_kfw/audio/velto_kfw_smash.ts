import type { Tune } from '../../../engine/sound/tune.ts';

/** The sound of something that falls and rolls on. */
export default {
  role: 'event',
  bar: 0.36,
  parts: [
    `
      drum f       G4 - - -
      woodblock f  x  - x x
    `,
  ],
} satisfies Tune;
