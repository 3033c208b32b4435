import { prefab } from '../../../engine/scene-data.ts';
import { wish } from '../../../hdqyj/kit/things.ts';

export default prefab(wish('foodImage', [0, 0]));
