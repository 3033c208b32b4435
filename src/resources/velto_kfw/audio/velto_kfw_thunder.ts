import type { SynthSound } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  noise: [2, 0, 62, 0.04, 0.3, 1.1, 4, 2.4, 0, 0, 0, 0, 0, 3, 0, 0.3, 0.12, 0.5, 0.2],
} satisfies SynthSound;
