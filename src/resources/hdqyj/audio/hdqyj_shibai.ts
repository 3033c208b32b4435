import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'wrong',
  bar: 0.4,
  parts: [
    `
      vibraphone f  F5 D5~A4
      bassoon mp    D3 A2
    `,
  ],
} satisfies Tune;
