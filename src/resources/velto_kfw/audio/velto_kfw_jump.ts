import type { Tune } from '../../../engine/tune.ts';

export default {
  role: 'event',
  bar: 0.2,
  parts: ['pizzicato f  G3~E4'],
} satisfies Tune;
