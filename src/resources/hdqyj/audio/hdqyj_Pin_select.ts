import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'touch',
  bar: 0.12,
  parts: ['harp f  A4 D5'],
} satisfies Tune;
