import { level } from '../../../../../cbtx/game/define/level.ts';
import hall from '../../../boards/hall.ts';

export default level(hall, {
  jars: { top: 'ice', side: 'poison' },
  rooms: { hall: 'golem, lit pit', west: 'girl, pit', middle: 'ogre, lit pit', east: 'slime, pit' },
  without: ['e'],
  guide: ['b', 'd', 'east', 'c'],
});
