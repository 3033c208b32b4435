import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touch.ts';

/** Tells of every move of a finger on a node, once it has gone more than 1 px. */
export function onMoves(node: Node, stroked: () => void, live: () => boolean): void {
  let path = 0;
  node.on('touch-start', () => {
    path = 0;
  });
  node.on('touch-move', ({ delta }: TouchEvent) => {
    path += Math.hypot(delta.x, delta.y);
    if (path > 1 && live()) stroked();
  });
}

/** Strokes on a node bring out a layer of it, or wear it away; what was done stays. */
export function onScrub(node: Node, layer: Node, to: 0 | 255, done: () => void, live: () => boolean): void {
  const scrub = () => {
    layer.opacity += to ? 3 : -3;
    if (layer.opacity === to) done();
  };
  onMoves(node, scrub, live);
}
