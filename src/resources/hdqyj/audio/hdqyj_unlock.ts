import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'right',
  bar: 0.24,
  parts: [
    `
      harp f           A4 D5 F#5
      glockenspiel mp  -  -  A6
    `,
  ],
} satisfies Tune;
