import { type Gesture, motion } from './motion.ts';

export type Direction = readonly [x: number, y: number, z: number];

/** Postures of the phone: the direction of "up" relative to the phone, and a tolerance in degrees. */
const POSTURES: readonly (readonly [Gesture, up: Direction, cone: number])[] = [
  ['HANDSTAND', [0, -1, 0], 50],
  ['SIDE_LIE_TOWARD_RIGHT', [-1, 0, 0], 50],
  ['ADOWN', [0, 0, -1], 50],
  // Small tolerance, so that a phone held for reading doesn't count as lying flat.
  ['FRONT', [0, 0, 1], 25],
];

/** Acceleration in m/s², without gravity, above which the phone is shaken. */
export const HARD_SHAKE = 16;
/** Acceleration in m/s², with gravity, below which the phone falls. */
export const FREE_FALL = 2.5;

/** Current postures of the phone. */
let held: Gesture[] = [];

/** Reports the postures that begin or end. `up` has a length of 1, and is relative to the phone. */
export function reportPostures(up: Direction): void {
  const lies = POSTURES.filter(([, way, cone]) => {
    const along = way[0] * up[0] + way[1] * up[1] + way[2] * up[2];
    return along > Math.cos((cone * Math.PI) / 180);
  }).map(([gesture]) => gesture);
  const before = held;
  held = lies;
  for (const [gesture] of POSTURES) {
    if (lies.includes(gesture) !== before.includes(gesture)) motion.report(gesture, lies.includes(gesture));
  }
}
