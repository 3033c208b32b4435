import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'half ice', left: 'poison' },
  rooms: { west: 'girl, pit', top: 'golem', east: 'ogre, pit' },
  guide: ['c', 'd', 'west', 'a'],
});
