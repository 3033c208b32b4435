import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'poison', left: 'fire' },
  rooms: { west: 'ogre, torch', top: 'slime, torch', east: 'girl, lit torch' },
  guide: ['a', 'c', 'west', 'top'],
});
