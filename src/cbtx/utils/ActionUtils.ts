import { repeatForever, scaleTo } from '../../engine/actions.ts';
import type { Node } from '../../engine/node.ts';

export const ActionUtils = {
  /** Scales the node to `a` in `toA` seconds, then to `b` in `toB` seconds, in an endless loop. */
  showScaleForever(node: Node, a: number, b: number, toA = 0.6, toB = toA): void {
    node.stopAllActions();
    node.run(repeatForever(scaleTo(toA, a), scaleTo(toB, b)));
  },
};
