import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

export default level(crossbar, {
  jars: { left: 'ice', middle: 'fire' },
  rooms: { west: 'girl', centre: 'slime', east: 'yeti' },
  guide: ['a', 'c', 'd'],
});
