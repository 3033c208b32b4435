import type { Tune } from '../../../engine/sound/tune.ts';

/** The sound of rising bubbles. */
export default {
  role: 'event',
  bar: 0.5,
  parts: ['marimba f  D4~A4 - A4~E5 F#4~C#5'],
} satisfies Tune;
