import { Rect } from './geometry.ts';
import type { Node } from './node.ts';

/** Returns a node's rectangle (`position ± size / 2`), ignoring scale and rotation. */
export const itemBox = ({ x, y, width, height }: Node): Rect =>
  new Rect(x - width / 2, y - height / 2, x + width / 2, y + height / 2);

/** Returns the node's bounding box in its parent's space, without children. */
export const parentBox = (node: Node): Rect => {
  const turn = (node.rotation * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return Rect.around(
    node.localBounds.corners.map((corner) => {
      const [x, y] = [corner.x * node.scaleX, corner.y * node.scaleY];
      return { x: node.x + x * cos + y * sin, y: node.y - x * sin + y * cos };
    }),
  );
};

/** Returns the bounding box of a node and its visible descendants in world coordinates. */
export function worldBox(node: Node): Rect {
  let box = Rect.around(node.localBounds.corners.map((corner) => node.toWorld(corner)));
  for (const child of node.children) if (child.active) box = box.union(worldBox(child));
  return box;
}
