import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  bar: 0.2,
  parts: [
    `
      woodblock f   x
      pizzicato mf  C5~C4
    `,
  ],
} satisfies Tune;
