import type { Noise } from '../../../engine/tune.ts';

export default {
  role: 'event',
  noise: [0.5, 0, 420, 0.12, 0.5, 0.5, 4, 3, 0, 0, 0, 0, 0, 3, 0, 0, 0, 0.7, 0.1, 0.2],
} satisfies Noise;
