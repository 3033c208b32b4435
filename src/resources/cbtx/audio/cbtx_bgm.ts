import type { Tune } from '../../../engine/tune.ts';

const tune: Tune = {
  beat: 0.27,
  voices: [
    {
      sound: [0.35, 0, 220, 0.01, 0.06, 0.3, 1, 1.2],
      notes: `A4 - C5 E5 - C5 D5 -   G4 - B4 D5 - B4 C5 -
              F4 - A4 C5 - A4 E5 D5  E4 - G#4 B4 - D5 C5 B4`,
    },
    {
      sound: [0.5, 0, 110, 0.02, 0.2, 0.25, 1, 1.8],
      notes: `A2 - - A2 - - E3 -   G2 - - G2 - - D3 -
              F2 - - F2 - - C3 -   E2 - - E2 - - B2 -`,
    },
  ],
};

export default tune;
