import type { NodeData } from '../../engine/scene-data.ts';

type Spot = readonly [number, number];

/** Pieces of one figure are drawn on sheets of one size; each turns around a spot of its own, y down. */
export function pieces(sheet: Spot, middle: Spot) {
  return (name: string, look: string, [x, y]: Spot, more: Partial<NodeData> = {}): NodeData => ({
    name,
    look,
    size: sheet,
    anchor: [x / sheet[0], 1 - y / sheet[1]],
    at: [x - middle[0], middle[1] - y],
    ...more,
  });
}
