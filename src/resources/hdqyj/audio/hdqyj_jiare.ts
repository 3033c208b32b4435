import type { Tune } from '../../../engine/tune.ts';

/** Bubbles over a low hum. */
export default {
  beat: 0.16,
  voices: [
    { sound: [0.3, 0, 220, 0.02, 0.02, 0.08, 0, 1, 9], notes: 'A2 - D3 - - F2 A2 - - E3 - C3 - A2 - -' },
    { sound: [0.25, 0, 65, 0.4, 1.2, 1, 0, 0.3], notes: 'C2 - - - - - - - - - - - - - - -' },
  ],
} satisfies Tune;
