import type { SynthSound } from '../../../engine/sound/tune.ts';

/** The hiss of steam. */
export default {
  role: 'event',
  noise: [0.7, 0, 900, 0.02, 0.25, 0.6, 4, 0.4, 0, 0, 0, 0, 0, 1.4, 0, 0, 0, 1, 0, 0, 2500],
} satisfies SynthSound;
