import type { Tune } from '../../../engine/tune.ts';

export default {
  role: 'event',
  bar: 0.2,
  parts: ['pizzicato f  C4~A4'],
} satisfies Tune;
