import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'right',
  bar: 0.2,
  parts: ['glockenspiel f  A5 D6'],
} satisfies Tune;
