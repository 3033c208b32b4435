import { Actor } from '../../cbtx/game/Actor.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import type { Spot } from '../kit.ts';

/** A place for the girl, who stands on it in a skin. */
export const actorAt = (name: string, at: Spot, scale = 1): NodeData => ({
  name,
  at,
  scale,
  parts: [use(Actor)],
  children: [{ name: 'dragon' }],
});
