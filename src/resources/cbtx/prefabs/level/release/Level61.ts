import { level } from '../../../../../cbtx/game/define/level.ts';
import hall from '../../../boards/hall.ts';

export default level(hall, {
  jars: { top: 'fire', side: 'ice' },
  rooms: { hall: 'girl, torch', west: 'girl', middle: 'ogre', east: 'slime, torch' },
  guide: ['b', 'd', 'hall', 'c'],
});
