import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'prize',
  bar: 1.1,
  parts: [
    `
      marimba f        G4 G4 C5 E5 - G5 -  E5 G5 C6
      harp mf          C3 -  -  C3 - -  G3 -  -  C4+E4
      glockenspiel mp  -  -  -  -  - -  -  -  -  C7
    `,
  ],
} satisfies Tune;
