import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'prize',
  bar: 0.36,
  parts: [
    `
      glockenspiel f  G5 C6 E6 G6
      marimba mf      -  C5 -  G5
    `,
  ],
} satisfies Tune;
