// Ignores touches right after the screen changes: the player meant them for the previous content.

import { clock } from './clock.ts';
import { distance, type Point } from './geometry.ts';

/**
 * Number of frames for which touches are ignored: long enough to notice a change, and for the second tap of a double
 * tap.
 */
const GLANCE = 24;
/** Largest distance in px between the two taps of a double tap. */
const APART = 80;

interface Moment {
  step: number;
  at: Point;
}

/** Frame in which the current screen appeared. */
let came = Number.NEGATIVE_INFINITY;
/** Frame and position of the last touch end on a node that reacts to touches. */
let lifted: Moment | null = null;
/** Frame of the last change that a tap caused, and the position of the tap. */
let pressed: Moment | null = null;

const isNew = (step: number): boolean => clock.step - step < GLANCE;

export const glance = {
  /**
   * Call this when a new scene or panel appears, or a panel closes without a tap: all touches are ignored for a moment.
   */
  came(): void {
    came = clock.step;
  },
  /**
   * Call this when a tap may have closed a panel, started a level or changed a button. If there was a tap just before,
   * touches near that tap are ignored for a moment.
   */
  changed(): void {
    if (lifted && isNew(lifted.step)) pressed = { step: clock.step, at: lifted.at };
  },
  lifted(at: Point): void {
    lifted = { step: clock.step, at };
  },
  misses: (at: Point): boolean => isNew(came) || (!!pressed && isNew(pressed.step) && distance(at, pressed.at) < APART),
  clear(): void {
    came = Number.NEGATIVE_INFINITY;
    lifted = pressed = null;
  },
};
