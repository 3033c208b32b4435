import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.16,
  voices: [{ sound: [0.7, 0, 440, 0.02, 0.08, 0.3, 1, 1.6], notes: 'E4 D#4 D4 A3 - -' }],
} satisfies Tune;
