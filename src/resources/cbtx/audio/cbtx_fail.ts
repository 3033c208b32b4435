import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'wrong',
  bar: 0.8,
  parts: [
    `
      celesta f   E5 D#5 D5 A4
      bassoon mf  -  -   -  D3~A2
    `,
  ],
} satisfies Tune;
