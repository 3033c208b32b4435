import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'touch',
  bar: 0.1,
  parts: [
    `
      marimba f    A5
      woodblock p  x
    `,
  ],
} satisfies Tune;
