import { level } from '../../../../../cbtx/game/define/level.ts';
import hall from '../../../boards/hall.ts';

export default level(hall, {
  jars: { top: 'ice', side: 'poison' },
  rooms: { hall: 'ogre', west: 'girl, lit pit', middle: 'slime', east: 'yeti, pit' },
  guide: ['a', 'd'],
});
