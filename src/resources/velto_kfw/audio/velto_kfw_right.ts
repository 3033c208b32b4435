import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'right',
  bar: 0.36,
  parts: [
    `
      marimba f        E5 G5 C6 -
      glockenspiel mp  -  -  G6 C7
    `,
  ],
} satisfies Tune;
