import { level } from '../../../../../cbtx/game/define/level.ts';
import latch from '../../../boards/latch.ts';

export default level(latch, {
  jars: { left: 'poison', right: 'half ice' },
  rooms: { west: 'ogre', east: 'girl, lit pit' },
  guide: ['b', 'a', 'c', 'd'],
});
