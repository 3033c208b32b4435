import { call, moveTo, sequence } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';

interface Dragged {
  node: Node;
  /** A finger holds it. */
  getMoveState(): boolean;
}

/** A look at a thing that can be dragged: let go where it isn't wanted, it slides home, and counts again once there. */
export function homing(dragger: Dragged, seconds: number, wanted: () => boolean): () => void {
  const { node } = dragger;
  const home = node.position;
  let sliding = false;
  return () => {
    if (sliding || dragger.getMoveState() || wanted() || !distance(node, home)) return;
    sliding = true;
    const there = call(() => {
      sliding = false;
    });
    node.run(sequence(moveTo(seconds, home.x, home.y), there));
  };
}
