import type { SynthSound } from '../../../engine/sound/tune.ts';

/** The sound of flowing water. */
export default {
  role: 'event',
  noise: [0.5, 0, 420, 0.12, 0.5, 0.5, 4, 1, 0, 0, 0, 0, 0.12, 3, 0, 0, 0, 0.7, 0.1, 0.5, -500],
} satisfies SynthSound;
