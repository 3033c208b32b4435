import type { SynthSound } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  noise: [1, 0, 480, 0.01, 0.28, 0.08, 2, 1.3, 5, 0, 220, 0.06, 0.13, 0.2],
} satisfies SynthSound;
