import { level } from '../../../../../cbtx/game/define/level.ts';
import hourglass from '../../../boards/hourglass.ts';

export default level(hourglass, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { west: 'girl, pit', middle: 'yeti, pit', east: 'bat, torch' },
  guide: ['b', 'c', 'e'],
});
