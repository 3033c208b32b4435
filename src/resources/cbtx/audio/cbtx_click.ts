import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'touch',
  bar: 0.1,
  parts: [
    `
      celesta f    E5
      woodblock p  x
    `,
  ],
} satisfies Tune;
