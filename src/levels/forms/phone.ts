import type { NodeData } from '../../engine/scene-data.ts';
import { thing } from './scene.ts';

/** A phone with a round home button; what it shows lies under a dark screen. */
export const phone = (shows: NodeData[], rest: Partial<NodeData> = {}): NodeData[] => [
  thing('phone', [0, 0], { draw: 'box', fill: '#7f86b8', radius: 56 }, [390, 690], rest),
  thing('display', [0, 34], { draw: 'box', fill: '#fffaf0', radius: 12 }, [334, 500]),
  ...shows,
  thing('black', [0, 34], { draw: 'box', fill: '#2e3046', radius: 12 }, [334, 500]),
  thing('homeBtn', [0, -276], { draw: 'circle', fill: '#fffaf0' }, 86),
];
