// Ignores touches right after the screen changes: the player meant them for the previous content.

import { clock } from './clock.ts';
import { distance, type Point } from './geometry.ts';

/**
 * Number of frames for which touches are ignored: long enough to notice a change, and for the second tap of a double
 * tap.
 */
const IGNORED_FRAMES = 24;
/** Largest distance in px between the two taps of a double tap. */
const DOUBLE_TAP_DISTANCE = 80;

interface Moment {
  step: number;
  at: Point;
}

/** Frame in which the current screen appeared. */
let screenFrame = Number.NEGATIVE_INFINITY;
/** Frame and position of the last touch end on a node that reacts to touches. */
let lastTouchEnd: Moment | null = null;
/** Frame of the last change that a tap caused, and the position of the tap. */
let lastChange: Moment | null = null;

const isNew = (step: number): boolean => clock.frame - step < IGNORED_FRAMES;

export const touchGuard = {
  /**
   * Call this when a new scene or panel appears, or a panel closes without a tap: all touches are ignored for a moment.
   */
  ignoreAll(): void {
    screenFrame = clock.frame;
  },
  /**
   * Call this when a tap may have closed a panel, started a level or changed a button. If there was a tap just before,
   * touches near that tap are ignored for a moment.
   */
  ignoreNearLastTap(): void {
    if (lastTouchEnd && isNew(lastTouchEnd.step)) lastChange = { step: clock.frame, at: lastTouchEnd.at };
  },
  touchEnded(at: Point): void {
    lastTouchEnd = { step: clock.frame, at };
  },
  ignores: (at: Point): boolean =>
    isNew(screenFrame) || (!!lastChange && isNew(lastChange.step) && distance(at, lastChange.at) < DOUBLE_TAP_DISTANCE),
  clear(): void {
    screenFrame = Number.NEGATIVE_INFINITY;
    lastTouchEnd = lastChange = null;
  },
};
