import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'prize',
  bar: 0.72,
  parts: [
    `
      harp f           C5 E5 G5 C6 E6 G6
      glockenspiel mp  -  -  -  -  -  C7
    `,
  ],
} satisfies Tune;
