import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  bar: 0.32,
  parts: ['glockenspiel f  E6 G6 B6 E7'],
} satisfies Tune;
