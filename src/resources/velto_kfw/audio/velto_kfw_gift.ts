import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.1,
  voices: [{ sound: [0.9, 0, 440, 0.01, 0.05, 0.32, 0, 1.4], notes: 'C5 E5 G5 C6 G5 C6 - -' }],
} satisfies Tune;
