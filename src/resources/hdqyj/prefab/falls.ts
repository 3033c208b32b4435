import { prefab } from '../../../engine/scene-data.ts';
import { rays } from '../../kit.ts';

/** Shines on the way out during the tour. */
export default prefab({ name: 'splash', children: [rays('rays', [0, 0], 240, 'rgba(255, 243, 176, 0.9)')] });
