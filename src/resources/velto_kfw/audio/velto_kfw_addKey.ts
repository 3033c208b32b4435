import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.07,
  voices: [{ sound: [0.9, 0, 440, 0.01, 0.05, 0.32, 0, 1.4], notes: 'G5 C6 E6 G6 - -' }],
} satisfies Tune;
