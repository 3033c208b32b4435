import { repeatForever, scaleTo } from '../../engine/actions.ts';
import type { Node } from '../../engine/node.ts';

export const ActionUtils = {
  showScaleForever(node: Node, a: number, b: number, toA = 0.6, toB = toA): void {
    node.stopAllActions();
    node.run(repeatForever(scaleTo(toA, a), scaleTo(toB, b)));
  },
};
