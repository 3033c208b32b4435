import { Dragon } from '../../../../cbtx/game/Dragon.ts';
import { Ticklish } from '../../../../cbtx/game/Ticklish.ts';
import { prefab, use } from '../../../../engine/scene-data.ts';

export default prefab({ name: 'Dragon', size: [104, 106], scale: 0.5, parts: [use(Dragon), use(Ticklish)] });
