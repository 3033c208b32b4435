import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touch.ts';

type Range = readonly [least: number, most: number];

export const FREE: Range = [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY];

/** Follows a finger along the ways that it has. What got past an end comes back a little, and that move is lost. */
export function onLoose(item: Node, ways: { x?: Range; y?: Range }, live = () => true): void {
  item.on('touch-move', (event: TouchEvent) => {
    if (!live()) return;
    for (const axis of ['y', 'x'] as const) {
      const [least, most] = ways[axis] ?? FREE;
      if (item[axis] < least) item[axis] = least + 10;
      else if (item[axis] > most) item[axis] = most - 10;
      else continue;
      return;
    }
    event.stopPropagation();
    const { x, y } = event.delta;
    item.position = { x: item.x + (ways.x ? x : 0), y: item.y + (ways.y ? y : 0) };
  });
}

/** A touch after which the thing lies where it lay. */
export function onStill(item: Node, tapped: (event: TouchEvent) => void, slack = 2): void {
  let from = item.position;
  item.on('touch-start', () => {
    from = item.position;
  });
  item.on('touch-end', (event: TouchEvent) => {
    if (Math.abs(item.x - from.x) < slack && Math.abs(item.y - from.y) < slack) tapped(event);
  });
}
