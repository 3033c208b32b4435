import { level } from '../../../../../cbtx/game/define/level.ts';
import hourglass from '../../../boards/hourglass.ts';

export default level(hourglass, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'ogre, torch', middle: 'slime, lit torch', east: 'girl, torch' },
  guide: ['b', 'c', 'west', 'd'],
});
