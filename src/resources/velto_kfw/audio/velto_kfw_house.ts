import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.1,
  voices: [
    { sound: [1.2, 0, 440, 0.01, 0.04, 0.2, 1, 1.2], notes: 'C4 - E4 - G4 C5 - E5 G5 C6 - - -' },
    { sound: [1, 0, 440, 0, 0.02, 0.12, 4, 0.8], notes: 'C3 C3 - C3 C3 - C3 C3 - - - - -' },
  ],
} satisfies Tune;
