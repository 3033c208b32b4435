import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  bar: 0.3,
  parts: [
    `
      drum f        A4 - -
      woodblock mp  -  x x
    `,
  ],
} satisfies Tune;
