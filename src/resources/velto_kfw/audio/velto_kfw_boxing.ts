import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  bar: 0.2,
  parts: [
    `
      drum f       C5
      woodblock f  x
    `,
  ],
} satisfies Tune;
