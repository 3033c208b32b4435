import type { Tune } from '../../../engine/sound/tune.ts';

/** The sound of simmering water. */
export default {
  role: 'event',
  loops: true,
  bar: 2.4,
  parts: [
    `
      marimba f  D4~A4 - A4~E5 - F#4~C#5 - -  D4~A4 - G4~D5 - -
      bass p     D2    - -     - -       - D2 -     - -     - -
    `,
  ],
} satisfies Tune;
