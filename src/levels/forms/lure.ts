import { moveTo } from '../../engine/actions.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { AutoLevel } from './auto.ts';
import { carry } from './carry.ts';
import { swellWith } from './gestures.ts';

/** Begs to be dragged and is never the answer: let go, it gets a cross and slides back. */
export function lure(level: AutoLevel, item: Node, step: (item: Node, by: Point) => Point): void {
  const { x, y } = item.position;
  swellWith(item, [item], () => !level.isEnd);
  carry(level, item, {
    step,
    lifted: (tap) => {
      if (level.isEnd) return;
      level.onBtn({ target: item }, 1);
      level.after(tap ? 0 : 0.5, () => item.run(moveTo(0.2, x, y)));
    },
  });
}
