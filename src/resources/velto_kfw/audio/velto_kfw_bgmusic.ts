import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.19,
  voices: [
    {
      sound: [0.34, 0, 440, 0.01, 0.03, 0.2, 0, 1.3],
      notes:
        'E5 - G5 A5 - G5 E5 - D5 - E5 G5 - E5 D5 - C5 - E5 G5 - A5 C6 - A5 - G5 E5 D5 - - - E5 - G5 A5 - G5 E5 - D5 - E5 G5 - A5 C6 - D6 - C6 A5 - G5 E5 - D5 - E5 D5 C5 - - -',
    },
    {
      sound: [0.4, 0, 440, 0.01, 0.1, 0.24, 1, 0.6],
      notes:
        'C3 - - - G3 - C3 - A2 - - - E3 - A2 - F2 - - - C3 - F2 - G2 - - - D3 - G2 - C3 - - - G3 - C3 - A2 - - - E3 - A2 - F2 - - - C3 - F2 - G2 - D3 - C3 - - -',
    },
    {
      sound: [0.08, 0, 440, 0, 0, 0.03, 4, 1],
      notes:
        'C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6 C6 - C6 C6',
    },
  ],
} satisfies Tune;
