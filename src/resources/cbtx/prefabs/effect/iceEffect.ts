import { Flicker } from '../../../../cbtx/game/Flicker.ts';
import { type NodeData, prefab, use } from '../../../../engine/scene-data.ts';

const flake = (x: number, y: number, size: number): NodeData => ({
  name: 'flake',
  at: [x, y],
  size: [size, size],
  look: 'snowflake',
  parts: [use(Flicker)],
});

export default prefab({ name: 'iceEffect', children: [flake(-58, 16, 26), flake(0, 26, 34), flake(56, 14, 24)] });
