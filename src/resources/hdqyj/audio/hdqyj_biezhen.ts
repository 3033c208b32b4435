import type { Tune } from '../../../engine/sound/tune.ts';

/** The sound of a wrong move. */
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
