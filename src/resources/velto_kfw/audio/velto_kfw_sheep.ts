import type { SynthSound } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  noise: [1, 0, 310, 0.03, 0.42, 0.12, 2, 1.4, -0.6, 0, 0, 0, 0, 0.15, 14, 0, 0, 0.8, 0.05, 0.4],
} satisfies SynthSound;
