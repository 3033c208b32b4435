import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

export default level(crossbar, {
  jars: { left: 'poison', middle: 'fire' },
  rooms: { west: 'girl, lit pit', centre: 'bat', east: 'golem, lit pit' },
  guide: ['a', 'c', 'd'],
});
