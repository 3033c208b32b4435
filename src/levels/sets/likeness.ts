// Whether a drawing shows what an example shows, whoever drew it and however.

import { inside } from '../../engine/colliders.ts';
import { type Point, Rect } from '../../engine/geometry.ts';

/** Sizes beside the example's, and how far off the place: some px, and so much of the larger one's size. */
const SIZES = [0.42, 2.2] as const;
const OFF = { px: 50, part: 0.25 };
/** No figure that may stand anywhere is smaller. */
const SMALL = 100;
/** What lies so near counts as the same; more strictly where the form alone tells. In sizes of the drawing. */
const NEAR = 0.165;
const STRICT = 0.11;
/** Small things are drawn no more exactly than this, in px. */
const THUMB = 15;
/** So much may be out of proportion. */
const STRETCH = 1.4;
/** So much of the example has to be there, and so much of the lines may be beside it. */
const ENOUGH = 0.82;
const BESIDE = 0.2;

interface Frame {
  x: number;
  y: number;
  wide: number;
  high: number;
  size: number;
}

function frame(points: Point[]): Frame {
  const { left, right, bottom, top } = Rect.around(points);
  const size = Math.max(right - left, top - bottom, 1);
  // A line that trembles has no proportions.
  const least = size * 0.15;
  return {
    x: (left + right) / 2,
    y: (bottom + top) / 2,
    wide: Math.max(right - left, least),
    high: Math.max(top - bottom, least),
    size,
  };
}

function lieTogether(a: Frame, b: Frame): boolean {
  const ratio = b.size / a.size;
  const far = (by: number, one: number, other: number) => Math.abs(by) > OFF.px + OFF.part * Math.max(one, other);
  return ratio > SIZES[0] && ratio < SIZES[1] && !far(a.x - b.x, a.wide, b.wide) && !far(a.y - b.y, a.high, b.high);
}

/** Around 0, 0, with a size of 1; wider by some part. */
function laid(points: Point[], { x, y, wide, high }: Frame, wider = 1): Point[] {
  const [across, up] = [Math.sqrt(wider), 1 / Math.sqrt(wider)];
  const size = Math.max(wide * across, high * up);
  return points.map((spot) => ({ x: ((spot.x - x) * across) / size, y: ((spot.y - y) * up) / size }));
}

/** Both are close rows of points. What fills the example's outline is welcome. */
export function alike(lines: Point[], example: Point[], anywhere = false): boolean {
  const [drawn, meant] = [frame(lines), frame(example)];
  if (anywhere ? drawn.size < SMALL : !lieTogether(meant, drawn)) return false;
  const wider = meant.wide / meant.high / (drawn.wide / drawn.high);
  const mine = laid(lines, drawn, Math.min(STRETCH, Math.max(1 / STRETCH, wider)));
  const theirs = laid(example, meant);
  const reach = anywhere ? STRICT : Math.max(NEAR, THUMB / drawn.size);
  const near = (points: Point[]) => (a: Point) => points.some((b) => Math.hypot(a.x - b.x, a.y - b.y) < reach);
  const there = theirs.filter(near(mine));
  const beside = mine.filter((spot) => !near(theirs)(spot) && !inside(spot, theirs));
  return there.length >= theirs.length * ENOUGH && beside.length <= mine.length * BESIDE;
}
