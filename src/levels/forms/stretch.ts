import type { Node } from '../../engine/node.ts';
import { onPinch } from './gestures.ts';

/** Two fingers on a node make a picture larger or smaller, between two scales. */
export function onStretch(
  touched: Node,
  picture: Node,
  [least, most]: readonly [number, number],
  live: () => boolean,
  stretched: (scale: number) => void = () => {},
): void {
  onPinch(
    touched,
    (gap, before) => {
      const [now, then] = Math.abs(gap.x) > Math.abs(gap.y) ? [gap.x, before.x] : [gap.y, before.y];
      if (!now) return;
      picture.scale = Math.min(most, Math.max(least, ((2 * now - then) / now) * picture.scale));
      stretched(picture.scale);
    },
    live,
  );
}

/** Two fingers drawn apart make a picture larger, never smaller, up to a scale. */
export function onSpread(
  picture: Node,
  most: number,
  live: () => boolean,
  spread: (scale: number) => void = () => {},
): void {
  let first: { apart: number; scale: number } | null = null;
  const lift = () => {
    first = null;
  };
  picture.on('touch-end', lift);
  picture.on('touch-cancel', lift);
  onPinch(
    picture,
    ({ x, y }) => {
      const apart = Math.hypot(x, y);
      first ??= { apart, scale: picture.scale };
      const scale = Math.min(most, (first.scale * apart) / first.apart);
      if (!(scale > picture.scale)) return;
      picture.scale = scale;
      spread(scale);
    },
    live,
  );
}
