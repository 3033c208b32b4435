import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  bar: 0.22,
  parts: [
    `
      pizzicato f   A4~D4 D4~A3
      woodblock mp  x     x
    `,
  ],
} satisfies Tune;
