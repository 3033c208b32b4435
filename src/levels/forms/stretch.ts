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
