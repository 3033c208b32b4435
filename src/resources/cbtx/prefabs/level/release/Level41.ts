import { level } from '../../../../../cbtx/game/define/level.ts';
import hall from '../../../boards/hall.ts';

export default level(hall, {
  jars: { top: 'poison', side: 'ice' },
  rooms: { hall: 'golem', west: 'ogre', middle: 'girl', east: 'slime' },
  guide: ['b', 'c', 'e'],
});
