import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'wrong',
  bar: 0.9,
  parts: [
    `
      pizzicato f  F4 E4 Eb4 D4    -
      bassoon mf   -  -  -   D3~A2 -
    `,
  ],
} satisfies Tune;
