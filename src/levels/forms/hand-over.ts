import type { Node } from '../../engine/node.ts';

/** Puts a thing under another node; on the screen it stays where it is. */
export function handOver(thing: Node, to: Node): void {
  const at = thing.getWorldPosition();
  to.addChild(thing);
  thing.position = to.toLocal(at);
}
