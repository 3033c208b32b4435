import type { NodeData } from '../../engine/scene-data.ts';
import type { Spot } from './rock.ts';

/** Pieces of one figure are drawn on sheets of one size; each turns around a spot of its own, y down. */
export function pieces(sheet: Spot, middle: Spot, large = 1) {
  return (name: string, look: string, [x, y]: Spot, more: Partial<NodeData> = {}): NodeData => ({
    name,
    look,
    size: [sheet[0] * large, sheet[1] * large],
    anchor: [x / sheet[0], 1 - y / sheet[1]],
    at: [(x - middle[0]) * large, (middle[1] - y) * large],
    ...more,
  });
}
