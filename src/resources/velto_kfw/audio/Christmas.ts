import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.2,
  voices: [
    {
      sound: [0.5, 0, 440, 0.01, 0.05, 0.25, 0, 1.4],
      notes: 'E5 E5 E5 - E5 E5 E5 - E5 G5 C5 D5 E5 - - - F5 F5 F5 F5 F5 E5 E5 E5 G5 G5 F5 D5 C5 - - -',
    },
    {
      sound: [0.4, 0, 440, 0.01, 0.1, 0.24, 1, 0.6],
      notes: 'C3 - G3 - C3 - G3 - C3 - G3 - C3 - G3 - F3 - C3 - C3 - G3 - G3 - G3 - C3 - - -',
    },
  ],
} satisfies Tune;
