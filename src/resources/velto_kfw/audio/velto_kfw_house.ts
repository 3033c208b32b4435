import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'prize',
  bar: 1.2,
  parts: [
    `
      woodblock mf     x  - x  - x  x  - -  -  -
      marimba f        C4 - E4 - G4 C5 - E5 G5 C6
      glockenspiel mp  -  - -  - -  -  - -  -  C7
    `,
  ],
} satisfies Tune;
