import type { Tune } from '../../../engine/tune.ts';

export default {
  beat: 0.24,
  voices: [
    {
      sound: [0.26, 0, 440, 0.03, 0.12, 0.3, 1, 0.7],
      notes:
        'G4 - - E4 - - A4 - G4 - - D4 - - E4 - C5 - - A4 - - G4 - E4 - D4 - C4 - - - G4 - - E4 - - C5 - A4 - - G4 - - E4 - D4 - - E4 - - G4 - D4 - E4 - C4 - - -',
    },
    {
      sound: [0.4, 0, 440, 0.01, 0.1, 0.24, 1, 0.6],
      notes:
        'C3 - - - - - - - G2 - - - - - - - F2 - - - - - - - G2 - - - C3 - - - C3 - - - - - - - A2 - - - - - - - F2 - - - - - - - G2 - - - C3 - - -',
    },
    {
      sound: [0.08, 0, 440, 0, 0, 0.03, 4, 1],
      notes:
        'C6 - - - C6 - C6 - C6 - - - C6 - C6 - C6 - - - C6 - C6 - C6 - - - C6 - C6 - C6 - - - C6 - C6 - C6 - - - C6 - C6 - C6 - - - C6 - C6 - C6 - - - C6 - C6 -',
    },
  ],
} satisfies Tune;
