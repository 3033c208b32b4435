import { Flicker } from '../../../../cbtx/game/Flicker.ts';
import { type NodeData, prefab, use } from '../../../../engine/scene-data.ts';

const flame = (x: number, size: number): NodeData => ({
  name: 'flame',
  at: [x, -6],
  size: [size * 0.77, size],
  anchor: [0.5, 0],
  look: 'own/cave-flame',
  parts: [use(Flicker)],
});

export default prefab({ name: 'fireEffect', children: [flame(18, 50), flame(58, 38)] });
