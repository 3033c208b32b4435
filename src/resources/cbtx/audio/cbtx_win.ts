import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'prize',
  bar: 0.7,
  parts: [
    `
      celesta f        A4 C5 E5 G5 - C6    -
      marimba mf       A3 -  -  C4 - E5+G5 -
      glockenspiel mp  -  -  -  -  - C7    -
    `,
  ],
} satisfies Tune;
