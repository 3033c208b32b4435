import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

export default level(crossbar, {
  jars: { left: 'fire', middle: 'ice' },
  rooms: { west: 'ogre, lit torch', centre: 'girl, torch', east: 'slime, torch' },
  guide: ['a', 'b', 'centre', 'c', 'd'],
});
