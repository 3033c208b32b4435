import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

export default level(crossbar, {
  jars: { left: 'poison', middle: 'ice' },
  rooms: { west: 'girl, lit pit', centre: 'yeti', east: 'bat' },
  guide: ['a', 'c', 'd'],
});
