import type { NodeData } from '../../engine/scene-data.ts';
import { cross, tap } from './scene.ts';

/** Pictures that are no answers, each with a cross of its own. */
export const decoys = (pictures: readonly NodeData[]): NodeData[] =>
  pictures.flatMap((one, i) => [
    { ...one, click: tap('playFalseAction', i + 1) },
    cross(`wrong${i + 1}`, one.at ?? [0, 0]),
  ]);
