import { Dragon } from '../../../../cbtx/game/Dragon.ts';
import { Ticklish } from '../../../../cbtx/game/Ticklish.ts';
import { prefab, use } from '../../../../engine/scene-data.ts';

export default prefab({ name: 'Dragon', size: [120, 68], scale: 0.85, parts: [use(Dragon), use(Ticklish)] });
