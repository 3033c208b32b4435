import type { SynthSound } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  noise: [0.7, 0, 640, 0.02, 0.86, 0.1, 1, 1, 0, 0, 220, 0.22, 0.44],
} satisfies SynthSound;
