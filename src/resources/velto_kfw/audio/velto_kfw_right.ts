import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.09,
  voices: [{ sound: [0.9, 0, 440, 0.01, 0.05, 0.32, 0, 1.4], notes: 'E5 G5 C6 - -' }],
} satisfies Tune;
