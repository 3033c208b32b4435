import type { Tune } from '../../../engine/tune.ts';

export default {
  role: 'event',
  bar: 0.2,
  parts: [
    `
      drum f        C4
      woodblock mp  x
    `,
  ],
} satisfies Tune;
