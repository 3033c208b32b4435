import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'prize',
  bar: 1.1,
  parts: [
    `
      harp f           D4 F#4 A4 D5 F#5 A5 D6     - - -
      vibraphone mf    -  -   -  D5 -   -  F#5+A5 - - -
      glockenspiel mp  -  -   -  -  -   -  D7     - - -
    `,
  ],
} satisfies Tune;
