import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  bar: 0.7,
  parts: ['shaker f  x x x x x x x x x x'],
} satisfies Tune;
