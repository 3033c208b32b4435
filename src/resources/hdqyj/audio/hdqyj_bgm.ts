import type { Tune } from '../../../engine/tune.ts';

/** Slow waves under a small tune. */
export default {
  beat: 0.32,
  voices: [
    {
      sound: [0.4, 0, 440, 0.03, 0.12, 0.5, 0, 1.4],
      notes: `E5 - G5 - A5 - G5 -  E5 - D5 - C5 - - -
              D5 - F5 - A5 - G5 -  F5 - E5 - D5 - - -
              E5 - G5 - B5 - A5 -  G5 - E5 - G5 - - -
              F5 - E5 - D5 - G4 -  B4 - D5 - C5 - - -`,
    },
    {
      sound: [0.45, 0, 110, 0.08, 0.4, 0.6, 0, 1.2],
      notes: `C3 - - - G3 - - -  A2 - - - E3 - - -
              D3 - - - A3 - - -  G2 - - - D3 - - -
              C3 - - - G3 - - -  E3 - - - B3 - - -
              F3 - - - C3 - - -  G2 - - - C3 - - -`,
    },
  ],
} satisfies Tune;
