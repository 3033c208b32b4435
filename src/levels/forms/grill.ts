import type { NodeData } from '../../engine/scene-data.ts';
import { thing } from './scene.ts';

const METAL = '#7a6f85';

/** What a barbecue stands on. */
export const grill = (): NodeData[] => [
  thing('leg1', [-190, -160], { draw: 'box', fill: METAL, radius: 4 }, [26, 330]),
  thing('leg2', [190, -160], { draw: 'box', fill: METAL, radius: 4 }, [26, 330]),
  thing('grate', [0, 20], { draw: 'box', fill: METAL, radius: 8 }, [520, 40]),
];
