import { level } from '../../../../../cbtx/game/define/level.ts';
import hall from '../../../boards/hall.ts';

export default level(hall, {
  jars: { top: 'ice', side: 'poison' },
  rooms: { hall: 'bat, pit', west: 'golem, pit', middle: 'ogre', east: 'girl, pit' },
  guide: ['b', 'd', 'west', 'e', 'east', 'a'],
});
