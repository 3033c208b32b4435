import type { SynthSound } from '../../../engine/sound/tune.ts';

export default {
  role: 'event',
  noise: [0.6, 0, 130, 0.01, 0.3, 0.2, 2, 2.5, 0, 0, 90, 0.02, 0.03, 0.8, 0, 0.2],
} satisfies SynthSound;
