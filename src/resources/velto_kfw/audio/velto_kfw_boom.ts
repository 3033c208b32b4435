import type { SynthSound } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  noise: [1.8, 0, 90, 0.02, 0.1, 0.6, 4, 1.6, 0, 0, 0, 0, 0, 2, 0, 0.2, 0, 0.6, 0.1],
} satisfies SynthSound;
