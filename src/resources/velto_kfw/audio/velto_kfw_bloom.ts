import type { Tune } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  bar: 0.6,
  parts: ['harp f  C4 E4 G4 C5 E5 G5'],
} satisfies Tune;
