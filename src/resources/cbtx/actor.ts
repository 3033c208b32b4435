import { Actor } from '../../cbtx/game/Actor.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import type { Spot } from '../kit.ts';

/** `Actor` adds the main character, a girl, to the node `dragon`. */
export const actorAt = (name: string, at: Spot, scale = 1): NodeData => ({
  name,
  at,
  scale,
  parts: [use(Actor)],
  children: [{ name: 'dragon' }],
});
