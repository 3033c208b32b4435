import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.12,
  voices: [
    {
      sound: [0.9, 0, 440, 0.01, 0.05, 0.32, 0, 1.4],
      notes: 'C5 - E5 - G5 - C6 - - G5 C6 - - - - - E6 - D6 - C6 - G5 - C6 - - - - - - -',
    },
    {
      sound: [0.4, 0, 440, 0.01, 0.1, 0.24, 1, 0.6],
      notes: 'C3 - - - C3 - - - F2 - - - G2 - - - F2 - - - G2 - - - C3 - - - - - - -',
    },
  ],
} satisfies Tune;
