import type { Tune } from '../../../engine/tune.ts';

export default {
  role: 'event',
  bar: 0.3,
  parts: [
    `
      drum f        C3 - -
      woodblock mp  x  - x
    `,
  ],
} satisfies Tune;
