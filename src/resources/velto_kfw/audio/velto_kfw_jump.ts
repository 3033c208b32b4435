import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  bar: 0.2,
  parts: ['pizzicato f  C4~A4'],
} satisfies Tune;
