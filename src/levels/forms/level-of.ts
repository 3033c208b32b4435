import type { Node } from '../../engine/node.ts';
import type { Level } from './level.ts';

/** Returns the `Level` component of a node or an ancestor. Uses the class name to avoid a circular import. */
export function levelOf(node: Node): Level | null {
  return (node.get('Level') as Level | null) ?? (node.parent && levelOf(node.parent));
}
