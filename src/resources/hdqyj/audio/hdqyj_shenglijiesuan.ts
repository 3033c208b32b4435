import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.11,
  voices: [
    { sound: [0.8, 0, 440, 0.01, 0.06, 0.3, 0, 1.4], notes: 'C5 E5 G5 C6 - G5 C6 - - -' },
    { sound: [0.5, 0, 440, 0.01, 0.1, 0.4, 1, 1.6], notes: 'C4 - - E4 - - G4 - - -' },
  ],
} satisfies Tune;
