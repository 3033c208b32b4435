// What the host shows around a level, as a place in it.

import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { scenes } from '../../engine/scenes.ts';

/** The number of the level, above the scene. */
export const levelLabel = (): Label | undefined => scenes.world.seek('levelTitle')?.gather(Label).at(-1);

/** Where it stands, as seen from a level's root. */
export function levelNumber(root: Node): Point | null {
  const label = levelLabel();
  return label ? root.toLocal(label.node.getWorldPosition()) : null;
}

/** Where the icon of the player's keys is, as seen from a level's root. */
export function keyIcon(root: Node): Point | null {
  const bar = root.parent?.parent?.child('keyBar');
  return bar ? { x: bar.x - 110 * bar.scaleX + 39, y: bar.y - 1 } : null;
}
