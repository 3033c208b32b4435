import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'touch',
  bar: 0.16,
  parts: [
    `
      woodblock f   x     x
      pizzicato mf  A3~E4 -
    `,
  ],
} satisfies Tune;
