import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'ice', left: 'poison' },
  rooms: { west: 'girl, torch', top: 'ogre, torch', east: 'slime, torch' },
  guide: ['c', 'd', 'west', 'a'],
});
