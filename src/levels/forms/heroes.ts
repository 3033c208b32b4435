// How heroes and monsters beat each other.

import { call, fadeOut, moveBy, moveByY, repeat, rotateBy, scaleTo, sequence, spawn } from '../../engine/actions.ts';
import type { Node } from '../../engine/node.ts';

/** Off he goes, head over heels. */
export const knockOut = () => spawn(moveBy(0.6, 500, 0), rotateBy(0.6, 720));

export const hopTwice = (height = 50) => repeat(2, moveByY(0.2, height), moveByY(0.2, -height));

/** A blast that is seen and gone; then what it does. */
export function blast(wave: Node, then: () => void): void {
  wave.active = true;
  wave.opacity = 255;
  wave.run(sequence(fadeOut(0.3), call(then)));
}

/** Two blasts: the first shakes the monster, the second carries him off. */
export function beat(wave: Node, monster: Node, level: { after(seconds: number, what: () => void): void }): void {
  blast(wave, () => monster.run(sequence(scaleTo(0.2, 1.2), scaleTo(0.2, 1))));
  level.after(0.7, () => blast(wave, () => monster.run(knockOut())));
}
