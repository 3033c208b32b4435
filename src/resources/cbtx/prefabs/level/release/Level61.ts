import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

export default level(crossbar, {
  jars: { left: 'ice', middle: 'poison' },
  rooms: { west: 'bat, torch', centre: 'golem, torch', east: 'girl' },
  guide: ['a', 'b', 'centre', 'c'],
});
