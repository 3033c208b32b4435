import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.07,
  voices: [{ sound: [0.4, 0, 440, 0.01, 0.03, 0.34, 0, 1.4], notes: 'E6 G6 B6 E7 - B6 E7 - -' }],
} satisfies Tune;
