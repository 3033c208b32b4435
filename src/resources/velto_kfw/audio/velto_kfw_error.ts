import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'wrong',
  bar: 0.6,
  parts: [
    `
      bassoon f     G3 E3~B2 -
      pizzicato mp  G4 E4~B3 -
    `,
  ],
} satisfies Tune;
