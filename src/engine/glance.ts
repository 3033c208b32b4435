// What has just come hears no finger: that was meant for what was there before.

import { clock } from './clock.ts';
import { distance, type Point } from './geometry.ts';

/** Steps that people need at least to see what has come, and in which the second half of a double tap lands. */
const GLANCE = 24;
/** How far apart the two halves land at most. */
const APART = 80;

interface Moment {
  step: number;
  at: Point;
}

/** The step in which the newest page came. */
let came = Number.NEGATIVE_INFINITY;
/** Where a finger has last been lifted. */
let lifted: Moment | null = null;
/** Where that has just changed the page. */
let pressed: Moment | null = null;

const isNew = (step: number): boolean => clock.step - step < GLANCE;

export const glance = {
  /** Another page lies under the fingers: a scene, a panel, a level. */
  came(): void {
    came = clock.step;
  },
  /**
   * What lies there now is known: a panel has bared it, or it begins anew. Only where a finger has just brought that
   * about, nobody means it yet.
   */
  changed(): void {
    if (lifted && isNew(lifted.step)) pressed = { step: clock.step, at: lifted.at };
  },
  lifted(at: Point): void {
    lifted = { step: clock.step, at };
  },
  /** Whether a finger that lands there now can't mean what it finds. */
  misses: (at: Point): boolean => isNew(came) || (!!pressed && isNew(pressed.step) && distance(at, pressed.at) < APART),
  clear(): void {
    came = Number.NEGATIVE_INFINITY;
    lifted = pressed = null;
  },
};
