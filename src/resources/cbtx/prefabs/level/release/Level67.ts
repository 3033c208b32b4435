import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

export default level(crossbar, {
  jars: { left: 'fire', middle: 'poison' },
  rooms: { west: 'girl, lit pit', centre: 'slime, pit', east: 'yeti, pit' },
  guide: ['a', 'centre', 'c', 'east', 'd'],
});
