import type { Tune } from '../../../engine/sound/tune.ts';

/** A pin that something holds. */
export default {
  role: 'wrong',
  bar: 0.24,
  parts: [
    `
      woodblock f   x  x
      pizzicato mp  D3 C#3
    `,
  ],
} satisfies Tune;
