import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

export default level(crossbar, {
  jars: { left: 'poison', middle: 'ice' },
  rooms: { west: 'bat, pit', centre: 'girl, lit torch', east: 'golem, pit' },
  guide: ['a', 'c', 'd', 'west', 'b'],
});
