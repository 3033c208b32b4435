import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'right',
  bar: 0.2,
  parts: ['glockenspiel f  B5 E6'],
} satisfies Tune;
