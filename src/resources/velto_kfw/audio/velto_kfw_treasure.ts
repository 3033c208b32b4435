import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.1,
  voices: [
    { sound: [0.9, 0, 440, 0.01, 0.05, 0.24, 0, 1.4], notes: 'G4 G4 C5 E5 - G5 - E5 G5 C6 - - -' },
    { sound: [0.4, 0, 440, 0.01, 0.1, 0.2, 1, 0.6], notes: 'C3 - - C3 - - G3 - - C3 - - -' },
  ],
} satisfies Tune;
