import { level } from '../../../../../cbtx/game/define/level.ts';
import latch from '../../../boards/latch.ts';

export default level(latch, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { west: 'bat', east: 'girl, pit' },
  guide: ['d', 'east', 'b', 'a', 'c'],
});
